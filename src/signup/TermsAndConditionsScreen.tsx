import { patientOnboarding1 } from '@/core/onboarding/requests';
import { useRootActions } from '@/core/root/actions';
import { useAppConfig } from '@/core/root/contexts';
import { getUserMarket } from '@/core/user/rules';

import { accountCompleted } from './accountCompleted';
import { TermsAndConditionsView } from './parts/TermsAndConditionsView';
import { useSignupDraft } from './signupDraft';
import { useNewAccount } from './useNewAccount';

/** The last step with e-mail and password: the consents, then the account. */
export function TermsAndConditionsScreen() {
  const { market, locale } = useAppConfig();
  const { escalateError, refreshUserAndResetNavigation } = useRootActions();
  const { contactInformation, isSending, setIsSending } = useSignupDraft();
  const { openAccount } = useNewAccount();

  async function finish() {
    const { password = '', ...fields } = contactInformation;
    setIsSending(true);
    try {
      const { api, user } = await openAccount(fields.email ?? '', password);
      await patientOnboarding1(api, market, locale, {
        ...fields,
        npo_consent: market === 'SE' ? true : undefined,
        physiotherapist_invitation_confirmation: market === 'FR' ? true : undefined,
      });
      accountCompleted(user, fields, getUserMarket(user));
      await refreshUserAndResetNavigation(api);
    } catch (error) {
      escalateError(error);
    }
    setIsSending(false);
  }

  return <TermsAndConditionsView isLoading={isSending} onPressContinue={finish} />;
}
