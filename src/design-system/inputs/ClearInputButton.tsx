import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable, type KeyboardDismissingPressableProps } from '../buttons/KeyboardDismissingPressable';
import { ClearPicture } from './ClearPicture';

interface ClearInputButtonProps extends Omit<KeyboardDismissingPressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
}

/**
 * In browsers a press would first take the focus out of the field: a cross that shows only in a focused field would be gone before the
 * press counts.
 */
const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

export function ClearInputButton({ style, ...rest }: ClearInputButtonProps) {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable
      dismissKeyboard={false}
      aria-label={translate('TRANSLATION.CLEAR')}
      {...keepFocus}
      {...rest}
      testID="clearInput"
      style={[styles.button, style]}
    >
      <ClearPicture />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  // A finger's width to touch, a picture's width in the row.
  button: { width: 44, height: 44, margin: -12, alignItems: 'center', justifyContent: 'center' },
});
