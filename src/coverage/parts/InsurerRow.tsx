import { StyleSheet } from 'react-native';

import type { Insurer } from '@/core/insurance/insurers';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';

interface InsurerRowProps {
  insurer: Insurer;
  onPress: (insurer: Insurer) => void;
}

/** One insurer of a list, to be chosen by a tap. */
export const InsurerRow = ({ insurer, onPress }: InsurerRowProps) => (
  <KeyboardDismissingPressable
    testID={`insurer-${insurer.id}`}
    onPress={() => onPress(insurer)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Body>{insurer.name}</Body>
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: 54,
    paddingVertical: SpacingScale.sm,
    paddingHorizontal: SpacingScale.md,
    borderBottomWidth: 1,
    borderBottomColor: blue._15,
  },
  pressed: { backgroundColor: blue._5 },
});
