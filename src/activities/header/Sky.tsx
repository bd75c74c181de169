import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import evening from '@/assets/images/today/header-done.svg';
import day from '@/assets/images/today/header.svg';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

/** The pictures have this much sky for the phone's status bar. */
const skyAbove = 60;

/** Keeps a greeting clear of the sun at its right. */
export const besideSun = { paddingRight: 76 };

interface SkyProps {
  isEvening?: boolean;
  /** Something to press stands in the place of the sun. */
  hidesSun?: boolean;
  children: ReactNode;
}

/** The sky behind the greeting at the top of Today. */
export function Sky({ isEvening = false, hidesSun = false, children }: SkyProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.sky, { paddingTop: top + SpacingScale.lg }]}>
      <Image
        source={isEvening ? evening : day}
        aria-hidden
        style={[styles.picture, { top: top - skyAbove }, hidesSun && styles.sunAside]}
      />
      <View style={styles.words}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sky: {
    overflow: 'hidden',
    paddingBottom: SpacingScale.md,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: blue._15,
  },
  picture: { position: 'absolute', right: 0, width: 390, height: 360 },
  sunAside: { right: -92 },
  words: { ...readingColumn, paddingHorizontal: SpacingScale.md },
});
