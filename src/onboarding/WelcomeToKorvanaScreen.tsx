import { StyleSheet } from 'react-native';

import welcome from '@/assets/animations/welcome.json';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { blue } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { VectorAnimation } from '@/platform/vectorAnimation';

import { OnboardingPage } from './parts/OnboardingPage';
import { useHealthQuestionsStart } from './useHealthQuestionsStart';

/** Greets a new patient by name and says what comes next: the health questions. */
export default function WelcomeToKorvanaScreen() {
  const { preferred_name, first_name } = useUser();
  const start = useHealthQuestionsStart();

  return (
    <OnboardingPage
      testID="welcomeScreen"
      picture={<VectorAnimation source={welcome} style={styles.animation} />}
      footer={
        <CTAButton translationKey="TRANSLATION.WELCOME_MODAL.CONTINUE" icon="arrow" onPress={start} testID="continueButtonWelcomeScreen" />
      }
    >
      <H2 aria-level={1} translate="TRANSLATION.WELCOME_MODAL.TITLE" translateParams={{ name: preferred_name || first_name }} />
      <Body translate="TRANSLATION.WELCOME_MODAL.BODY" />
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({ animation: { width: '100%', height: 225, backgroundColor: blue._10 } });
