/** The steps of every market but the US. What was entered lies in the draft, never in a route. */
export type DefaultSignupStack = {
  AccountInformation: undefined;
  PreferredNameList: undefined;
  PreferredName: undefined;
  TermsAndConditions: undefined;
  TermsAndConditionsBankId: undefined;
};

export type USSignupStack = {
  AccountCreation: undefined;
  UnsupportedZipCode: { zipCode: string; email: string };
};
