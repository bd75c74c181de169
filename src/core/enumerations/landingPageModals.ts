/** The notices that the landing page can open with. */
export enum LandingPageModals {
  ACCOUNT_CLOSED = 0,
}
