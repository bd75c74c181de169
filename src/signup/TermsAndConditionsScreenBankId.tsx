import { useContext } from 'react';

import { assert } from '@/core/errors';
import { patientOnboarding1 } from '@/core/onboarding/requests';
import { useRootActions } from '@/core/root/actions';
import { NetworkConfigContext, useAppConfig } from '@/core/root/contexts';
import { configureApi } from '@/core/server/api';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { TermsAndConditionsView } from './parts/TermsAndConditionsView';
import { useSignupDraft } from './signupDraft';

/** The last step of a patient whom BankID has signed in: the consents, then what was entered. */
export function TermsAndConditionsScreenBankId() {
  const { market, locale } = useAppConfig();
  const networkConfig = useContext(NetworkConfigContext);
  const { escalateError, refreshUserAndResetNavigation } = useRootActions();
  const { contactInformation, isSending, setIsSending } = useSignupDraft();

  async function finish() {
    const { email, phone_number, preferred_name } = contactInformation;
    setIsSending(true);
    try {
      assert(networkConfig, 'NetworkConfig required in TermsAndConditionsScreenBankId');
      const api = configureApi(networkConfig);
      await patientOnboarding1(api, market, locale, { email, phone_number, preferred_name, npo_consent: true });
      analytics.track(AnalyticEvents.ONBOARDING.ACCOUNT_INFORMATION_COMPLETED);
      await refreshUserAndResetNavigation(api);
    } catch (error) {
      escalateError(error);
    }
    setIsSending(false);
  }

  return <TermsAndConditionsView isLoading={isSending} onPressContinue={finish} />;
}
