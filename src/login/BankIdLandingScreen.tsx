import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHardwareBack } from '@/core/device/useHardwareBack';
import { useGetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { blue, Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';

import { BankIdLoginView, useBankIdSignIn } from './bankId/useBankIdSignIn';
import { LandingLayout, landingButton } from './parts/LandingLayout';

const BankIdPersonalNumberScreen = lazyScreen(() => import('./BankIdPersonalNumberScreen'));

const screenNames = {
  [BankIdLoginView.LANDING]: 'BankId Landing',
  [BankIdLoginView.PERSONAL_NUMBER]: 'BankId Personal Number',
  [BankIdLoginView.PROCESSING]: 'BankId Processing',
};

/** The first screen in markets that sign in with BankID, and all that follows until the patient is signed in. */
export function BankIdLandingScreen() {
  const { loading, view, message, logIn, logInWithNumber, cancel } = useBankIdSignIn();
  const { top } = useSafeAreaInsets();
  useGetStorageValue('PERSONAL_NUMBER'); // read now, so that the number stands in its field from the start

  function goBackToLanding() {
    cancel();
    return true;
  }
  useHardwareBack(view === BankIdLoginView.LANDING ? undefined : goBackToLanding);

  useEffect(() => analytics.screen(screenNames[view]), [view]);

  function pressLogIn() {
    analytics.track(AnalyticEvents.ONBOARDING.BANKID_BUTTON_PRESSED, { label: 'Log in' });
    return logIn();
  }

  return (
    <View style={styles.page}>
      {view === BankIdLoginView.LANDING && (
        <LandingLayout>
          <CTAButton
            testID="bankidLandingLogInButton"
            icon="bankId"
            translationKey={loading ? 'TRANSLATION.SIGNUP.LOGGING_IN' : 'TRANSLATION.SIGNUP.LOG_IN'}
            loading={loading}
            onPress={pressLogIn}
            style={landingButton}
          />
        </LandingLayout>
      )}
      {view === BankIdLoginView.PERSONAL_NUMBER && <BankIdPersonalNumberScreen loading={loading} onLogin={logInWithNumber} />}
      {view === BankIdLoginView.PROCESSING && <LoadingView loading={loading} message={message} />}
      {view !== BankIdLoginView.LANDING && <CloseButton onPress={cancel} style={[styles.close, { top: top + SpacingScale.lg }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  close: {
    position: 'absolute',
    right: DefaultScreenPadding,
    width: 42,
    height: 42,
    borderRadius: 21,
    backgroundColor: Colors.white,
  },
});
