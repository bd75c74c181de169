import type { Ref } from 'react';
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { DefaultTextHue } from '../tokens/colors';
import { TypographyStyles, TypographyType } from './TypographyStyles';
import { getMaxFontSizeMultiplier } from './getMaxFontSizeMultiplier';
import type { Translated, Translation } from './translated';

export interface BaseTextProps extends TextProps, Translated {
  variant?: TypographyType;
  /** Wins over the variant's colour; a colour in `style` wins over both. */
  color?: string;
  uppercase?: boolean;
  style?: StyleProp<TextStyle>;
  ref?: Ref<Text>;
}

/** Every text of the app: a translation, or its children when no key is given. */
export function BaseText<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
  const {
    translate,
    translateParams,
    variant = TypographyType.BODY,
    color = DefaultTextHue,
    uppercase,
    style,
    children,
    ...textProps
  }: BaseTextProps = props;
  const textOf = useTranslate();
  const combined = StyleSheet.flatten<TextStyle>([uppercase && styles.capitals, TypographyStyles[variant], { color }, style]);

  return (
    <Text maxFontSizeMultiplier={getMaxFontSizeMultiplier(combined.fontSize)} {...textProps} style={combined}>
      {translate ? textOf(translate, translateParams) : children}
    </Text>
  );
}

/** A component for the texts of one kind. The properties given here are its usual ones: whoever draws it may set others. */
export const textOfKind = (variant: TypographyType, usual?: BaseTextProps & { 'aria-level'?: number }) =>
  function TextOfKind<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
    return <BaseText variant={variant} {...usual} {...(props as BaseTextProps)} />;
  };

const styles = StyleSheet.create({ capitals: { textTransform: 'uppercase' } });
