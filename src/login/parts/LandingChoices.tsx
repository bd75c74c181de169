import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';

/** The buttons for country and language at the top of a landing screen: side by side, or below each other where there is no room. */
export function LandingChoices({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.row, { top: top + 10 }]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: DefaultScreenPadding,
    right: DefaultScreenPadding,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: SpacingScale.sm,
    pointerEvents: 'box-none',
  },
});
