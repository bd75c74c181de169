import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import hiker from '@/assets/images/onboarding/hiker.svg';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';

import { OnboardingPage } from './parts/OnboardingPage';
import { useHealthQuestionsStart } from './useHealthQuestionsStart';

/** The last page before the health questions in the US. */
export default function ScreeningWelcomeScreen() {
  const start = useHealthQuestionsStart();

  return (
    <OnboardingPage
      testID="welcomeScreen"
      picture={<Image source={hiker} aria-hidden style={styles.picture} />}
      footer={
        <StandardButton
          translate="TRANSLATION.START_SCREENING.BEGIN"
          rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
          onPress={start}
          style={Shadows.button}
          testID="continueButtonWelcomeScreen"
        />
      }
    >
      <H5 role="heading" aria-level={1} translate="TRANSLATION.START_SCREENING.BODY" style={styles.text} />
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 328, height: 180, marginTop: SpacingScale.xxl * 2 },
  text: { textAlign: 'center' },
});
