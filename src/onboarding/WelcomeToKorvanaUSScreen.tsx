import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { timeout } from '@/core/timeout';
import { useUser } from '@/core/user/useUser';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { WelcomeUSIllustration } from '@/design-system/illustrations/WelcomeUSIllustration';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H2 } from '@/design-system/typography/H2';
import { useTranslate } from '@/localisation/useTranslate';

import type { OnboardingNavigation } from './onboardingStack';
import { OnboardingPage } from './parts/OnboardingPage';

const hopes = ['LESS_JOINT_PAIN', 'MOVE_MORE', 'BOTH'] as const;

/** Long enough to see what was chosen. */
const pause = 400;

/** Asks a new patient in the US what they hope for. The answer is counted, and changes nothing. */
export default function WelcomeToKorvanaUSScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { preferred_name, first_name } = useUser();
  const question = useTranslate()('TRANSLATION.WELCOME_MODAL.WELCOME_TITLE', { name: preferred_name || first_name });
  const [chosen, setChosen] = useState<(typeof hopes)[number]>();
  const [isLeading, setIsLeading] = useState(false);

  useFocusEffect(useCallback(() => () => setIsLeading(false), []));

  async function choose(hope: (typeof hopes)[number]) {
    setIsLeading(true);
    setChosen(hope);
    await timeout(pause);
    analytics.track(AnalyticEvents.ONBOARDING.WELCOME_QUESTION_ANSWER, { label: hope });
    navigation.push('ScreeningWelcome');
  }

  return (
    <OnboardingPage testID="welcomeUSScreen" picture={<WelcomeUSIllustration style={styles.picture} />}>
      <H2 aria-level={1}>{question}</H2>
      <View role="radiogroup" aria-label={question} style={styles.answers}>
        {hopes.map(hope => (
          <SelectButton
            key={hope}
            role="radio"
            translate={`TRANSLATION.WELCOME_MODAL.OPTIONS.${hope}`}
            selected={hope === chosen}
            dirty={chosen !== undefined}
            disabled={isLeading}
            multiline
            onPress={() => void choose(hope)}
            style={styles.answer}
            testID={`welcomeQuestionOptionButton-${hope}`}
          />
        ))}
      </View>
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: SpacingScale.xxl * 2 },
  answers: { gap: SpacingScale.md },
  answer: { width: '100%', maxWidth: 500 },
});
