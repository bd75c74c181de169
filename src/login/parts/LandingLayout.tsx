import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import picture from '@/assets/images/login/landing.svg';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H1 } from '@/design-system/typography/H1';

import { DebugLink } from './DebugLink';
import { LandingChoices } from './LandingChoices';
import { LocaleSelectionButton } from './LocaleSelectionButton';
import { MarketSelectionButton } from './MarketSelectionButton';
import { StatusPagePane } from './StatusPagePane';

const MARGIN = 35;
const largestFoot = 88;

/** A button of a landing screen takes the whole row. */
export const landingButton = { flexGrow: 1, maxWidth: '100%', paddingHorizontal: SpacingScale.md, marginBottom: SpacingScale.md } as const;

/** The frame of the first screen: a picture, the promise in two lines, and the buttons that the screen gives. */
export function LandingLayout({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();

  return (
    <View style={styles.page}>
      <TransparentStatusBar />
      <ScrollView bounces={false} contentContainerStyle={[styles.column, { paddingBottom: Math.min(largestFoot, bottom + MARGIN) }]}>
        <View style={styles.picture}>
          {/* Where the window is wide, the room goes on at both sides: to fill it, the picture would lose its feet. */}
          <Image source={picture} contentFit={width > height ? 'fill' : 'cover'} style={StyleSheet.absoluteFill} aria-hidden />
          <StatusPagePane />
        </View>
        <View style={styles.words}>
          <H1 aria-level={1} translate="TRANSLATION.LANDING.TITLE" color={dark_blue._100} allowFontScaling={false} style={styles.title} />
          <Body translate="TRANSLATION.LANDING.SUBTITLE" color={dark_blue._70} allowFontScaling={false} style={styles.subtitle} />
          {children}
        </View>
      </ScrollView>
      <DebugLink />
      <LandingChoices>
        <MarketSelectionButton />
        <LocaleSelectionButton />
      </LandingChoices>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  column: { flexGrow: 1 },
  picture: { flexGrow: 1, minHeight: 140, backgroundColor: blue._10 },
  words: { ...readingColumn, paddingTop: MARGIN, paddingHorizontal: MARGIN },
  title: { textAlign: 'center', marginBottom: SpacingScale.sm },
  subtitle: { textAlign: 'center', marginBottom: SpacingScale.lg },
});
