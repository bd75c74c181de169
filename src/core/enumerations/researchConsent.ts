/** Whether the patient lets research use the treatment data. */
export const ResearchConsentState = {
  YES: 'yes',
  NO: 'no',
  MAYBE_LATER: 'maybe_later',
  UNANSWERED: 'unanswered',
} as const;
export type ResearchConsentState = (typeof ResearchConsentState)[keyof typeof ResearchConsentState];
