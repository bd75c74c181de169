import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { TranslationKey } from '@/localisation/textKeys';

const drawings = {
  write: 'm5 19 1-4.5L16.5 4l3.5 3.5L9.5 18ZM14 6.5l3.5 3.5',
  picture: 'M6 4.5h12a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3ZM4 17.5l5-5.5 4 4 2.5-2.5 4.5 4M15.5 8.5v.1',
};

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
