import { StyleSheet } from 'react-native';

import { H2 } from '@/design-system/typography/H2';
import { H3 } from '@/design-system/typography/H3';

import { CelebrationPage } from './CelebrationPage';

interface TrialCelebrationProps {
  freeTrialDays: number;
  /** Begins the trial at the server, and leads on. */
  onEnd: () => Promise<void>;
}

export const TrialCelebration = ({ freeTrialDays, onEnd }: TrialCelebrationProps) => (
  <CelebrationPage onEnd={onEnd}>
    <H2 aria-level={1} translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_CONGRATULATIONS" style={styles.text} />
    <H3
      aria-level={2}
      translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_X_DAY_STARTED"
      translateParams={{ days: freeTrialDays }}
      style={styles.text}
    />
  </CelebrationPage>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
