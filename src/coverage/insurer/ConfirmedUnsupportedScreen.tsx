import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { OnboardingStack } from '@/onboarding/routes';

import { TrialCelebration } from '../parts/TrialCelebration';
import { useSelectPrimaryInsurance } from './useSelectPrimaryInsurance';

/** The patient has accepted the free trial, which now begins. */
export default function ConfirmedUnsupportedScreen({ route }: NativeStackScreenProps<OnboardingStack, 'ConfirmedUnsupported'>) {
  const { insurance, freeTrialDays } = route.params;
  const selectPrimaryInsurance = useSelectPrimaryInsurance();
  return <TrialCelebration freeTrialDays={freeTrialDays} onEnd={() => selectPrimaryInsurance(insurance.id, false, insurance.medicare)} />;
}
