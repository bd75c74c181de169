import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { blue, Colors, red } from '../tokens/colors';
import { BaseText, type BaseTextProps } from '../typography/BaseText';
import { TypographyType } from '../typography/TypographyStyles';
import type { Translation } from '../typography/translated';
import { KeyboardDismissingPressable } from './KeyboardDismissingPressable';
import { TouchRoom } from './TouchRoom';
import type { Action } from './usePressGuard';

interface TextButtonProps extends Omit<BaseTextProps, 'style' | 'onPress'> {
  onPress?: Action;
  disabled?: boolean;
  /** For what cannot be undone: a red label. */
  dangerous?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A button that is only its label. `children` win over `translate`; unknown properties go to the label. */
export function TextButton<Key extends TranslationKey>(props: TextButtonProps & Translation<Key>) {
  const { onPress, disabled, dangerous, style, textStyle, translate, translateParams, children, ...label }: TextButtonProps = props;

  return (
    <KeyboardDismissingPressable onPress={onPress} disabled={disabled} style={style} hitSlop={12}>
      {({ pressed }) => (
        <>
          <TouchRoom y={12} />
          <BaseText
            variant={TypographyType.SUBTITLE1}
            uppercase
            color={pressed ? blue._40 : blue._100}
            {...label}
            translate={children ? undefined : translate}
            translateParams={translateParams}
            style={[pressed && styles.pressed, textStyle, dangerous && styles.dangerous, disabled && styles.disabled]}
          >
            {children}
          </BaseText>
        </>
      )}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  dangerous: { color: red._90 },
  disabled: { color: Colors.secondary },
});
