import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { TouchRoom } from '@/design-system/buttons/TouchRoom';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

interface SelectionButtonLayoutProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A pill for what the patient can choose on a landing screen. It lies in `LandingChoices`. */
export function SelectionButtonLayout({ onPress, style, children }: SelectionButtonLayoutProps) {
  return (
    <KeyboardDismissingPressable
      onPress={onPress}
      hitSlop={SpacingScale.sm}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed, style]}
    >
      <TouchRoom x={SpacingScale.sm} y={SpacingScale.sm} />
      {children}
      <Glyph name="chevronDown" size={16} color={dark_blue._90} style={styles.caret} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SpacingScale.xsm,
    paddingVertical: SpacingScale.xxsm,
    borderRadius: 37,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.6 },
  caret: { marginLeft: SpacingScale.xsm, marginRight: SpacingScale.xsm },
});
