import { StyleSheet } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { BaseButton, type BaseButtonProps } from '../buttons/BaseButton';
import { blue, dark_blue } from '../tokens/colors';
import { TypographyType } from '../typography/TypographyStyles';
import type { Translation } from '../typography/translated';

interface SelectButtonProps extends BaseButtonProps {
  selected?: boolean;
  /** Some answer of the question is chosen: dims this one when it is not. */
  dirty?: boolean;
  /** Grows with its label. */
  multiline?: boolean;
}

/** An outlined button. One that stays chosen, as the answer of a group, needs `role="radio"`. */
export function SelectButton<Key extends TranslationKey>(props: SelectButtonProps & Translation<Key>) {
  const { selected = false, dirty = false, multiline = false, style, ...rest }: SelectButtonProps = props;
  return (
    <BaseButton
      variant={TypographyType.BODYBOLD}
      aria-checked={rest.role === 'radio' ? selected : undefined}
      textStyle={dirty && !selected ? styles.dimmed : styles.label}
      {...rest}
      style={[styles.outline, style, selected && styles.selected, multiline && styles.multiline]}
    />
  );
}

const styles = StyleSheet.create({
  outline: { borderRadius: 23, minWidth: 170, height: 48, paddingHorizontal: 20, borderWidth: 1.5, borderColor: blue._15 },
  selected: { backgroundColor: blue._10 },
  multiline: { height: 'auto', minHeight: 48, paddingVertical: 5 },
  label: { color: blue._100 },
  dimmed: { color: dark_blue._40 },
});
