export interface ProviderInfo {
  firstName: string;
  lastName: string;
  phoneNumber: string;
}

export interface AttestationAnswers {
  /** Whether a licensed provider treats the same symptoms. */
  hasProvider: boolean;
  /** To the limited length of care. Null: not asked, or not answered. */
  referralConsent: boolean | null;
  /** To the release of the patient's records to the service. */
  forwardMedicalDataConsent: boolean | null;
  /** As typed; kept when the answer changes. */
  providerInfo: ProviderInfo | null;
}

export const noAnswers: AttestationAnswers = {
  hasProvider: false,
  referralConsent: null,
  forwardMedicalDataConsent: null,
  providerInfo: null,
};

/** Another answer asks for other consents: those given so far no longer count. */
export const withProvider = (answers: AttestationAnswers, hasProvider: boolean): AttestationAnswers =>
  answers.hasProvider === hasProvider ? answers : { ...answers, hasProvider, referralConsent: null, forwardMedicalDataConsent: null };

/** What the server is told. */
export function attestationBody({ hasProvider, referralConsent, forwardMedicalDataConsent, providerInfo }: AttestationAnswers) {
  if (hasProvider && !providerInfo) throw new Error('Tried to complete attestation activity without required provider info.');
  return {
    in_professional_oa_care: hasProvider,
    ...(referralConsent !== null && { care_limit_referral_consent: referralConsent }),
    ...(forwardMedicalDataConsent !== null && { forward_medical_data_consent: forwardMedicalDataConsent }),
    ...(providerInfo && {
      provider_first_name: providerInfo.firstName,
      provider_last_name: providerInfo.lastName,
      provider_phone: providerInfo.phoneNumber,
    }),
  };
}
