import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { H2 } from '@/design-system/typography/H2';
import { H3 } from '@/design-system/typography/H3';
import type { OnboardingStack } from '@/onboarding/routes';

import { CelebrationPage } from '../parts/CelebrationPage';
import { useSelectPrimaryInsurance } from './useSelectPrimaryInsurance';

/** The insurer works with the service. */
export default function SupportedFlowScreen({ route }: NativeStackScreenProps<OnboardingStack, 'SupportedFlow'>) {
  const { id, medicare } = route.params.insurance;
  const selectPrimaryInsurance = useSelectPrimaryInsurance();
  return (
    <CelebrationPage insurerId={id} onEnd={() => selectPrimaryInsurance(id, true, medicare)}>
      <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_GREAT_NEWS" style={styles.text} />
      <H3 aria-level={2} translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_IN_NETWORK" style={styles.text} />
    </CelebrationPage>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
