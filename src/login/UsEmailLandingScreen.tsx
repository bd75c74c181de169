import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import illustration from '@/assets/images/login/landing-us.svg';
import { go } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { fadeTo } from '@/design-system/layout/fadeTo';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H1 } from '@/design-system/typography/H1';

import type { LoginStack } from './loginStack';
import { DebugLink } from './parts/DebugLink';
import { LandingChoices } from './parts/LandingChoices';
import { LocaleSelectionButton } from './parts/LocaleSelectionButton';
import { StatusPagePane } from './parts/StatusPagePane';

const illustrationShape = 0.87;
/** How far down the illustration's background reaches at its left edge. */
const backgroundShare = 312 / 348;
/** On wide windows the illustration stays the size that it has on a tablet. */
const largestWidth = 600;
const FADE = 32;

/** The first screen in the United States. */
export function UsEmailLandingScreen({ navigation }: NativeStackScreenProps<LoginStack, 'EmailLanding'>) {
  const { locales } = useAppConfig();
  const width = Math.min(useWindowDimensions().width, largestWidth);
  const height = width * illustrationShape;

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <TransparentStatusBar />
      <View style={[styles.background, { right: width - 1, height: height * backgroundShare }]} />
      <Image source={illustration} contentFit="contain" contentPosition="top right" style={[styles.illustration, { height }]} aria-hidden />
      <ScrollView bounces={false} contentContainerStyle={styles.column}>
        <StatusPagePane />
        <View style={[styles.space, { maxHeight: height }]} />
        <View style={styles.content}>
          <LinearGradient colors={fadeTo(blue._5)} style={styles.fade} />
          <VerticalSpace />
          <H1 aria-level={1} translate="TRANSLATION.LANDING.TITLE" color={dark_blue._90} style={styles.title} />
          <Body translate="TRANSLATION.LANDING.SUBTITLE" color={dark_blue._70} style={styles.centred} />
          <VerticalSpace size={SpacingScale.lg} />
          <StandardButton
            testID="createAccount"
            translate="TRANSLATION.LANDING.CREATE_ACCOUNT"
            onPress={() => go(navigation, 'Signup')}
            style={styles.button}
          />
          <StandardButton
            testID="signIn"
            translate="TRANSLATION.LANDING.SIGN_IN"
            onPress={() => navigation.navigate('Email')}
            outerStyle={styles.second}
            style={[styles.button, styles.quiet]}
            textStyle={styles.quietLabel}
            pressedStyle={styles.quietPressed}
          />
        </View>
      </ScrollView>
      <DebugLink />
      <LandingChoices>{locales.length > 1 && <LocaleSelectionButton />}</LandingChoices>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._5 },
  // Continues the illustration's background to the left in wide windows.
  background: { position: 'absolute', top: 0, left: 0, backgroundColor: blue._20 },
  illustration: { position: 'absolute', top: 0, left: 0, right: 0 },
  column: { flexGrow: 1 },
  space: { flexGrow: 1, minHeight: 120 },
  content: { paddingHorizontal: DefaultScreenPadding, paddingBottom: SpacingScale.xxl, backgroundColor: blue._5 },
  // Where a small screen has no room for the whole illustration, it fades out above the words.
  fade: { position: 'absolute', top: -FADE, left: 0, right: 0, height: FADE, pointerEvents: 'none' },
  title: { textAlign: 'center', marginBottom: SpacingScale.sm },
  centred: { textAlign: 'center' },
  button: { width: 270, paddingHorizontal: SpacingScale.md, ...Shadows.button },
  second: { marginTop: 18 },
  quiet: { backgroundColor: Colors.white },
  quietLabel: { color: dark_blue._70 },
  quietPressed: { backgroundColor: blue._10 },
});
