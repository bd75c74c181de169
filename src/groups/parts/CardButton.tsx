import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { TranslationKey } from '@/localisation/textKeys';

import { drawings } from './drawings';

interface CardButtonProps {
  translate: TranslationKey;
  icon: keyof typeof drawings;
  onPress: Action;
  style?: StyleProp<ViewStyle>;
}

/** Stands across the lower edge of a card, alone or beside another. */
export const CardButton = ({ translate, icon, onPress, style }: CardButtonProps) => (
  <KeyboardDismissingPressable onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}>
    <LineDrawing path={drawings[icon]} size={20} color={blue._100} />
    <BodyBold translate={translate} color={blue._100} style={styles.label} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingScale.sm,
    minHeight: 48,
    paddingHorizontal: SpacingScale.sm,
    borderTopWidth: 1,
    borderColor: dark_blue._20,
  },
  pressed: { opacity: 0.3 },
  label: { flexShrink: 1 },
});
