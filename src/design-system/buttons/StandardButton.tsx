import { StyleSheet } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { blue, Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { TypographyType } from '../typography/TypographyStyles';
import type { Translation } from '../typography/translated';
import { BaseButton, type BaseButtonProps } from './BaseButton';

/** A screen adds it below content that scrolls under a button. */
export const ButtonHeight = 56;

/** The filled main button. */
export function StandardButton<Key extends TranslationKey>(props: BaseButtonProps & Translation<Key>) {
  const { style, textStyle, pressedStyle, ...rest }: BaseButtonProps = props;
  return (
    <BaseButton
      variant={TypographyType.OVERLINE1}
      uppercase
      disableStyle={styles.disabled}
      disableTextStyle={styles.disabledText}
      pressedDisabledStyle={styles.pressedDisabled}
      {...rest}
      style={[styles.body, style]}
      textStyle={[styles.text, textStyle]}
      pressedStyle={[styles.pressed, pressedStyle]}
    />
  );
}

const styles = StyleSheet.create({
  body: {
    backgroundColor: blue._100,
    borderRadius: 28,
    minWidth: 176,
    minHeight: ButtonHeight,
    paddingHorizontal: 40,
    paddingVertical: SpacingScale.sm,
  },
  text: { color: Colors.white },
  pressed: { backgroundColor: blue._70 },
  disabled: { backgroundColor: dark_blue._20 },
  disabledText: { color: Colors.secondary },
  pressedDisabled: { backgroundColor: dark_blue._30 },
});
