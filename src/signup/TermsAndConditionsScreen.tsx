import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { patientOnboarding1 } from '@/core/onboarding/requests';
import { useRootActions } from '@/core/root/actions';
import { useAppConfig } from '@/core/root/contexts';
import { SignUpError } from '@/core/session/signUp';
import { getUserMarket } from '@/core/user/rules';

import { accountCompleted } from './accountCompleted';
import { TermsAndConditionsView } from './parts/TermsAndConditionsView';
import { useSignupDraft } from './signupDraft';
import type { DefaultSignupStack } from './signupStacks';
import { useNewAccount } from './useNewAccount';

/** The last step with e-mail and password: the consents, then the account. */
export function TermsAndConditionsScreen({ navigation }: NativeStackScreenProps<DefaultSignupStack, 'TermsAndConditions'>) {
  const { market, locale } = useAppConfig();
  const { escalateError, refreshUserAndResetNavigation } = useRootActions();
  const { contactInformation, isSending, setIsSending } = useSignupDraft();
  const { openAccount } = useNewAccount();

  async function finish() {
    const { password = '', ...fields } = contactInformation;
    setIsSending(true);
    try {
      const account = await openAccount(fields.email ?? '', password);
      if (!account) return;
      const { api, user } = account;
      await patientOnboarding1(api, market, locale, {
        ...fields,
        npo_consent: market === 'SE' ? true : undefined,
        physiotherapist_invitation_confirmation: market === 'FR' ? true : undefined,
      });
      accountCompleted(user, fields, getUserMarket(user));
      await refreshUserAndResetNavigation(api);
    } catch (error) {
      // Only the form can mend it: it tells when there is an account already, and leads to a new password.
      if (error instanceof SignUpError && navigation.isFocused()) navigation.goBack();
      escalateError(error);
    }
    setIsSending(false);
  }

  return <TermsAndConditionsView isLoading={isSending} onPressContinue={finish} />;
}
