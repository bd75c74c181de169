import { StyleSheet } from 'react-native';

import { BaseButton } from '@/design-system/buttons/BaseButton';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { dark_blue, red } from '@/design-system/tokens/colors';
import type { TranslationKey } from '@/localisation/textKeys';

import { drawings } from '../parts/drawings';

interface SheetButtonProps {
  translate?: TranslationKey;
  /** The label when no key is given. */
  children?: string;
  icon: keyof typeof drawings;
  /** For what cannot be undone: a red label. */
  dangerous?: boolean;
  /** The first row of a sheet has no line above it. */
  atTop?: boolean;
  onPress: Action;
}

/** A row of a sheet, as wide as the sheet. */
export function SheetButton({ translate, children, icon, dangerous = false, atTop = false, onPress }: SheetButtonProps) {
  const color = dangerous ? red._100 : dark_blue._70;
  return (
    <BaseButton
      translate={translate}
      leftIcon={<LineDrawing path={drawings[icon]} color={color} />}
      onPress={onPress}
      style={[styles.row, !atTop && styles.lined]}
      textStyle={{ color }}
      pressedStyle={styles.pressed}
    >
      {children}
    </BaseButton>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'flex-start', minHeight: 64 },
  lined: { borderTopWidth: 1, borderColor: dark_blue._10 },
  pressed: { opacity: 0.3 },
});
