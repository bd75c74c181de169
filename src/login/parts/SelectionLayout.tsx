import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import background from '@/assets/images/login/selection-background.svg';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';

interface SelectionLayoutProps {
  title: 'TRANSLATION.MARKET_SELECTION.TITLE' | 'TRANSLATION.LOCALE_SELECTION.TITLE';
  /** The choices, each a `ChoiceRow`. */
  children: ReactNode;
}

/** The page on which a patient who is not signed in chooses country or language. */
export const SelectionLayout = ({ title, children }: SelectionLayoutProps) => (
  <SafeAreaView style={styles.page}>
    <TransparentStatusBar />
    <Image source={background} contentFit="contain" contentPosition="top right" style={StyleSheet.absoluteFill} aria-hidden />
    <ScrollView contentContainerStyle={styles.column}>
      <H3 aria-level={1} translate={title} style={styles.title} />
      {children}
    </ScrollView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  column: {
    ...readingColumn,
    flexGrow: 1,
    alignItems: 'center',
    paddingTop: 168,
    paddingHorizontal: DefaultScreenPadding,
  },
  title: { marginBottom: SpacingScale.lg, textAlign: 'center' },
});
