import type { TranslationKey } from '@/localisation/textKeys';

export interface AttestationActivityConfiguration {
  /** Whether the state wants a referral once the treatment has lasted 60 days. */
  needsReferral: boolean;
  layout: {
    intro: { header: TranslationKey; body: TranslationKey };
    question: { body: TranslationKey };
  };
}

/** By the code of the US state. */
export const attestationActivityConfigurations: Partial<Record<string, AttestationActivityConfiguration>> = {
  VA: {
    needsReferral: true,
    layout: {
      intro: { header: 'TRANSLATION.ATTESTATION.VA.INTRO.HEADER', body: 'TRANSLATION.ATTESTATION.VA.INTRO.BODY' },
      question: { body: 'TRANSLATION.ATTESTATION.VA.UNDER_CARE_QUESTION.BODY' },
    },
  },
  LA: {
    needsReferral: false,
    layout: {
      intro: { header: 'TRANSLATION.ATTESTATION.LA.INTRO.HEADER', body: 'TRANSLATION.ATTESTATION.LA.INTRO.BODY' },
      question: { body: 'TRANSLATION.ATTESTATION.LA.UNDER_CARE_QUESTION.BODY' },
    },
  },
};
