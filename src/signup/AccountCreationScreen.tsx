import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';

import { getAppPrivacyPolicyUrl, getAppTermsOfUseUrl } from '@/core/config/marketRules';
import { pageAddress } from '@/core/config/pages';
import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { useDocumentPage } from '@/core/navigation/useDocumentPage';
import { patientOnboarding1 } from '@/core/onboarding/requests';
import { useRootActions } from '@/core/root/actions';
import { useAppConfig, UserContext } from '@/core/root/contexts';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { FormattedText } from '@/design-system/content/FormattedText';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { accountCompleted } from './accountCompleted';
import { EmailInUse } from './parts/EmailInUse';
import { SignupFields } from './parts/SignupFields';
import { SignupPage } from './parts/SignupPage';
import { emailAvailable, usePublicApi, verifyUSZipCode } from './requests';
import { useSignupDraft } from './signupDraft';
import type { USSignupStack } from './signupStacks';
import { useNewAccount } from './useNewAccount';
import { useSignupForm } from './useSignupForm';
import { useSignupStarted } from './useSignupStarted';

/** Everything on one page: the entries, the check of the place, the account. */
export function AccountCreationScreen({ navigation }: NativeStackScreenProps<USSignupStack, 'AccountCreation'>) {
  const appConfig = useAppConfig();
  const { market, locale } = appConfig;
  const publicApi = usePublicApi();
  const { escalateError, refreshUserAndResetNavigation } = useRootActions();
  const { openAccount, isOwnAddress } = useNewAccount();
  const { whileOpen } = useSignupDraft();
  const signedInUser = useContext(UserContext);
  const openPage = useDocumentPage();
  useSignupStarted();
  useDisabledAndroidBackButton();

  const form = useSignupForm();
  const [showValidation, setShowValidation] = useState(false);
  const [isEmailInUse, setIsEmailInUse] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const isComplete = form.isComplete && !isEmailInUse;

  async function createAccount() {
    const values = form.values();
    const { first_name, last_name, preferred_name, email = '', password = '', phone_number, zip_code = '' } = values;
    const place = await whileOpen(verifyUSZipCode(publicApi, zip_code));
    if (!place) return;
    if (!place.available) {
      navigation.push('UnsupportedZipCode', { zipCode: zip_code, email });
      return;
    }
    if (!isOwnAddress(email) && !(await whileOpen(emailAvailable(publicApi, email)))) {
      setIsEmailInUse(true);
      return;
    }
    const account = await openAccount(email, password);
    if (!account) return;
    const { api, user } = account;
    await patientOnboarding1(api, market, locale, {
      first_name,
      last_name,
      preferred_name: preferred_name || undefined,
      phone_number,
      zip_code,
      // An account that was there before this form has an address, which may be corrected here.
      email: signedInUser && !isOwnAddress(email) ? email : undefined,
    });
    accountCompleted(user, values, market);
    await refreshUserAndResetNavigation(api);
  }

  async function submit() {
    if (!isComplete) setShowValidation(true);
    if (!isComplete || isSending) return;
    setIsSending(true);
    try {
      await createAccount();
    } catch (error) {
      escalateError(error);
    }
    setIsSending(false);
  }

  function openDocument(href: string) {
    switch (href) {
      case 'TERMS':
        return openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.GENERAL_CONDITIONS', getAppTermsOfUseUrl(appConfig));
      case 'PRIVACY':
        return openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.PERONAL_POLICY', getAppPrivacyPolicyUrl(appConfig));
      case 'TELE':
        return openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.TELEHEALTH_CONSENT', pageAddress('telehealth', market));
      case 'HIPAA':
        return openPage('TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.HIPAA', pageAddress('hipaa', market));
      default:
        return undefined;
    }
  }

  return (
    <SignupPage ref={form.tracker.setScrollRef}>
      <H5 translate="TRANSLATION.ACCOUNT_CREATION.TITLE_REVAMP" aria-level={2} />
      <Body translate="TRANSLATION.ACCOUNT_CREATION.SUBTITLE_REVAMP" style={styles.subtitle} />
      <SignupFields
        form={form}
        keyboardOrder={form.fields.filter(field => field !== 'preferred_name')}
        showValidation={showValidation}
        editable={!isSending}
        onEnter={field => field === 'email' && setIsEmailInUse(false)}
        onSubmit={submit}
      />
      <EmailInUse visible={isEmailInUse} emailNow={() => form.values().email ?? ''} style={styles.message} />
      <SubmitButton
        translationKey="TRANSLATION.ACCOUNT_CREATION.CTA"
        icon="arrow"
        isComplete={isComplete}
        loading={isSending}
        onPress={submit}
      />
      <FormattedText
        translate="TRANSLATION.ACCOUNT_CREATION.DISCLAIMER"
        variant={TypographyType.CAPTION}
        color={dark_blue._50}
        textStyle={styles.centred}
        onLinkPress={openDocument}
        style={styles.disclaimer}
      />
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginTop: SpacingScale.sm, marginBottom: SpacingScale.lg },
  message: { marginBottom: SpacingScale.md },
  disclaimer: { marginTop: SpacingScale.lg },
  centred: { textAlign: 'center' },
});
