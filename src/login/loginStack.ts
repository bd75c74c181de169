/** The screens within "Login". */
export type LoginStack = {
  EmailLanding: undefined;
  BankIdLanding: undefined;
  /** `email` stands in the field from the start, as when a link brought the patient here. */
  Email: { email?: string } | undefined;
  UnsupportedUser: undefined;
};
