import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import { OnboardingPage } from './parts/OnboardingPage';
import { useHealthQuestionsStart } from './useHealthQuestionsStart';

/** Greets a new patient by name and says what comes next: the health questions. */
export function WelcomeToKorvanaScreen() {
  const { preferred_name, first_name } = useUser();
  const start = useHealthQuestionsStart();

  return (
    <OnboardingPage
      testID="welcomeScreen"
      picture={null}
      footer={
        <CTAButton translationKey="TRANSLATION.WELCOME_MODAL.CONTINUE" icon="arrow" onPress={start} testID="continueButtonWelcomeScreen" />
      }
    >
      <H2 translate="TRANSLATION.WELCOME_MODAL.TITLE" translateParams={{ name: preferred_name || first_name }} />
      <Body translate="TRANSLATION.WELCOME_MODAL.BODY" />
    </OnboardingPage>
  );
}
