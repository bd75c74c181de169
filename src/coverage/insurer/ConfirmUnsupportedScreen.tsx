import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import type { OnboardingStack } from '@/onboarding/routes';

import { SpecialOfferPage } from '../parts/SpecialOfferPage';

/** The insurer does not work with the service, but its members may try the treatment for free. */
export default function ConfirmUnsupportedScreen({ navigation, route }: NativeStackScreenProps<OnboardingStack, 'ConfirmUnsupported'>) {
  useEffect(() => analytics.track(AnalyticEvents.TRIAL.TRIAL_OFFERED, { label: 'UniversalCoverage' }), []);
  return (
    <SpecialOfferPage
      {...route.params}
      onBack={() => navigation.goBack()}
      onClose={() => push(navigation, 'Logout')}
      onStart={() => navigation.push('ConfirmedUnsupported', route.params)}
    />
  );
}
