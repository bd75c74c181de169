import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';

interface PressableCardProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** One of the ways that a patient without a treatment can take. */
export const PressableCard = ({ onPress, style, testID, children }: PressableCardProps) => (
  <KeyboardDismissingPressable testID={testID} onPress={onPress} style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}>
    {children}
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  card: {
    gap: SpacingScale.xsm,
    marginHorizontal: SpacingScale.md,
    marginBottom: SpacingScale.md,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...Shadows.card,
  },
  pressed: { opacity: 0.8 },
});
