import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import { useRootActions } from '@/core/root/actions';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { SignupPage } from './parts/SignupPage';
import { registerInterest, usePublicApi } from './requests';
import type { USSignupStack } from './signupStacks';

const Thanks = () => (
  <GenericDialog
    translateHeader="TRANSLATION.CREATE_ACCOUNT.INTEREST_REGISTRATION.CONFIRMATION_MODAL.TITLE"
    translateMessage="TRANSLATION.CREATE_ACCOUNT.INTEREST_REGISTRATION.CONFIRMATION_MODAL.MESSAGE"
    buttons={[{ translateLabel: 'TRANSLATION.OK' }]}
  />
);

/** The service does not cover the patient's place yet, and offers to tell when it does. */
export function UnsupportedZipCodeScreen({ navigation, route }: NativeStackScreenProps<USSignupStack, 'UnsupportedZipCode'>) {
  const { email, zipCode } = route.params;
  const { market } = useAppConfig();
  const publicApi = usePublicApi();
  const { escalateError } = useRootActions();
  const [isSending, setIsSending] = useState(false);

  async function register() {
    if (isSending) return;
    setIsSending(true);
    try {
      await registerInterest(publicApi, market, email, zipCode);
      analytics.track(AnalyticEvents.ONBOARDING.AVAILABILITY_REQUEST_SENT);
      push(navigation, 'GenericDialog', { component: Thanks });
    } catch (error) {
      escalateError(error);
    }
    setIsSending(false);
  }

  return (
    <SignupPage>
      <View style={styles.texts}>
        <H5 aria-level={2} translate="TRANSLATION.CREATE_ACCOUNT.INTEREST_REGISTRATION.TITLE" />
        <Body translate="TRANSLATION.CREATE_ACCOUNT.INTEREST_REGISTRATION.SUBTITLE" style={styles.subtitle} />
      </View>
      <StandardButton
        translate="TRANSLATION.CREATE_ACCOUNT.INTEREST_REGISTRATION.CTA_BUTTON"
        loading={isSending}
        onPress={register}
        style={Shadows.button}
      />
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, marginBottom: SpacingScale.lg },
  subtitle: { marginTop: SpacingScale.md },
});
