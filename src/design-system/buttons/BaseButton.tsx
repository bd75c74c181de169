import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { ActivityIndicator } from '../content/ActivityIndicator';
import { HorizontalSpace } from '../layout/HorizontalSpace';
import { SpacingScale } from '../tokens/spacing';
import { BaseText } from '../typography/BaseText';
import type { TypographyType } from '../typography/TypographyStyles';
import type { Translated, Translation } from '../typography/translated';
import { KeyboardDismissingPressable, type KeyboardDismissingPressableProps } from './KeyboardDismissingPressable';
import { useAutomaticSpinner } from './useAutomaticSpinner';

export interface BaseButtonProps extends Omit<KeyboardDismissingPressableProps, 'style' | 'children'>, Translated {
  /** The label when no key is given. */
  children?: ReactNode;
  variant?: TypographyType;
  uppercase?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Looks disabled and still takes presses, for instance to show why a form cannot be sent. */
  inactive?: boolean;
  /** Without it the button spins by itself once its action has taken 200 ms. */
  loading?: boolean;
  /** The button's body; `outerStyle` is the row around it. */
  style?: StyleProp<ViewStyle>;
  outerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disableStyle?: StyleProp<ViewStyle>;
  disableTextStyle?: StyleProp<TextStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  pressedDisabledStyle?: StyleProp<ViewStyle>;
}

/** What all buttons with a label are made of. */
export function BaseButton<Key extends TranslationKey>(props: BaseButtonProps & Translation<Key>) {
  const {
    translate,
    translateParams,
    children,
    variant,
    uppercase = false,
    leftIcon,
    rightIcon,
    disabled = false,
    inactive = false,
    loading,
    onPress,
    style,
    outerStyle,
    textStyle,
    disableStyle,
    disableTextStyle,
    pressedStyle,
    pressedDisabledStyle,
    ...pressable
  }: BaseButtonProps = props;
  const automatic = useAutomaticSpinner(onPress);
  const spinning = loading ?? automatic.spinning;
  const looksDisabled = disabled || inactive;
  const icon = leftIcon ?? rightIcon;

  return (
    <View style={[styles.row, outerStyle]}>
      <KeyboardDismissingPressable
        aria-busy={spinning}
        {...pressable}
        disabled={disabled}
        onPress={loading === undefined ? automatic.run : onPress}
        style={({ pressed }) => [
          styles.body,
          style,
          rightIcon ? styles.reversed : null,
          looksDisabled && disableStyle,
          pressed && pressedStyle,
          pressed && looksDisabled && pressedDisabledStyle,
        ]}
      >
        {spinning ? (
          <View style={styles.spinner} aria-hidden>
            <ActivityIndicator variant="light" testID="loadingIndicator" />
          </View>
        ) : (
          icon && (
            <>
              {icon}
              <HorizontalSpace size={SpacingScale.sm} />
            </>
          )
        )}
        <BaseText
          variant={variant}
          allowFontScaling={false}
          translate={translate}
          translateParams={translateParams}
          style={[styles.label, textStyle, uppercase && styles.capitals, looksDisabled && disableTextStyle, spinning && styles.unseen]}
        >
          {children}
        </BaseText>
      </KeyboardDismissingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  body: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  reversed: { flexDirection: 'row-reverse' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center', flexShrink: 1 },
  capitals: { textTransform: 'uppercase' },
  unseen: { opacity: 0 },
});
