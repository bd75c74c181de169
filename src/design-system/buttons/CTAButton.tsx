import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';

import { BankIdIcon } from '../icons/BankIdIcon';
import { Glyph } from '../icons/Glyph';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { TypographyType } from '../typography/TypographyStyles';
import type { ArgumentsFor } from '../typography/translated';
import { BaseButton } from './BaseButton';
import { ButtonHeight } from './StandardButton';
import type { Action } from './usePressGuard';

export { ButtonHeight };

type ButtonType = 'primary' | 'secondary' | 'tertiary';
type Icon = 'arrow' | 'bankId' | 'check' | 'timer' | 'signOut';

interface CTAButtonProps {
  translateParams?: TranslationParams;
  type?: ButtonType;
  icon?: Icon;
  disabled?: boolean;
  /** Looks disabled and still takes presses. */
  inactive?: boolean;
  loading?: boolean;
  onPress?: Action;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

function iconFor(icon: Icon | undefined, type: ButtonType, disabled: boolean) {
  const color = disabled ? dark_blue._50 : Colors.white;
  switch (icon) {
    case 'arrow':
      return <Glyph name="arrowRight" size={16} color={type === 'secondary' && !disabled ? blue._100 : color} />;
    case 'check':
      return <Glyph name="check" size={16} solid color={color} />;
    case 'timer':
      return <Glyph name="timer" size={16} color={Colors.white} />;
    case 'signOut':
      return <Glyph name="signOut" size={16} solid color={Colors.white} />;
    default:
      return undefined;
  }
}

/** The button for the one thing that a screen wants done, and its quieter companions. */
export function CTAButton<Key extends TranslationKey>(props: CTAButtonProps & { translationKey: Key } & ArgumentsFor<Key>) {
  const {
    translationKey,
    translateParams,
    type = 'primary',
    icon,
    disabled = false,
    inactive = false,
    loading,
    onPress,
    testID,
    style,
  }: CTAButtonProps & { translationKey: TranslationKey } = props;

  return (
    <BaseButton
      variant={TypographyType.BODYBOLD}
      translate={translationKey}
      translateParams={translateParams}
      disabled={disabled}
      inactive={inactive || loading} // not disabled: that would take the keyboard off the button
      loading={loading}
      onPress={loading ? undefined : onPress}
      testID={testID}
      leftIcon={icon === 'bankId' ? <BankIdIcon /> : undefined}
      rightIcon={iconFor(icon, type, disabled || inactive)}
      style={[styles.body, bodies[type], style]}
      textStyle={labels[type]}
      pressedStyle={pressed[type]}
      disableStyle={type !== 'tertiary' && styles.disabled}
      disableTextStyle={styles.disabledLabel}
    />
  );
}

const styles = StyleSheet.create({
  body: {
    borderRadius: 32,
    minWidth: 176,
    minHeight: ButtonHeight,
    maxWidth: 270,
    paddingHorizontal: 40,
    paddingVertical: SpacingScale.sm,
  },
  disabled: { backgroundColor: dark_blue._10 },
  disabledLabel: { color: dark_blue._50 },
});
const bodies = StyleSheet.create({
  primary: { backgroundColor: blue._100 },
  secondary: { backgroundColor: Colors.white, borderWidth: 1, borderColor: dark_blue._30 },
  tertiary: { backgroundColor: 'transparent' },
});
const labels = StyleSheet.create({
  primary: { color: Colors.white },
  secondary: { color: dark_blue._70 },
  tertiary: { color: Colors.secondary },
});
const pressed = StyleSheet.create({
  primary: { backgroundColor: blue._70 },
  secondary: { backgroundColor: dark_blue._30 },
  tertiary: { backgroundColor: 'transparent' },
});
