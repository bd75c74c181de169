import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';

/** A coloured row of a card: words at the left, figures at the right; below each other where large type needs the room. */
export const FigureRow = ({ backgroundColor, children }: { backgroundColor: string; children: ReactNode }) => (
  <View style={[styles.row, { backgroundColor }]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: SpacingScale.sm,
    minHeight: 64,
    paddingHorizontal: SpacingScale.md,
    paddingVertical: SpacingScale.sm,
    borderRadius: 12,
  },
});
