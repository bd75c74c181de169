import { StyleSheet } from 'react-native';

import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';

/** The cards of the feed. */
export const { card } = StyleSheet.create({
  card: {
    ...Shadows.card,
    marginHorizontal: SpacingScale.sm,
    marginTop: SpacingScale.md,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
});
