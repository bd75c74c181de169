import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable, type KeyboardDismissingPressableProps } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors } from '@/design-system/tokens/colors';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { TranslationKey } from '@/localisation/textKeys';

interface ChoiceRowProps extends Omit<KeyboardDismissingPressableProps, 'style' | 'children'> {
  picture?: ReactNode;
  translate?: TranslationKey;
  /** The words when no key is given. */
  children?: string;
}

/** One country or language to choose. */
export const ChoiceRow = ({ picture, translate, children, ...pressable }: ChoiceRowProps) => (
  <KeyboardDismissingPressable {...pressable} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    {picture}
    <BodyBold translate={translate} color={blue._100} style={styles.label}>
      {children}
    </BodyBold>
    <Glyph name="chevronRight" size={18} color={blue._100} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 48,
    marginBottom: 10,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderWidth: 1.5,
    borderColor: blue._15,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
  pressed: { backgroundColor: blue._15 },
  label: { flex: 1, marginLeft: 10 },
});
