import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { ClearPicture } from './ClearPicture';

interface ClearInputButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
}

export function ClearInputButton({ style, ...rest }: ClearInputButtonProps) {
  const translate = useTranslate();
  return (
    <Pressable role="button" aria-label={translate('TRANSLATION.CLEAR')} {...rest} testID="clearInput" style={[styles.button, style]}>
      <ClearPicture />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // A finger's width to touch, a picture's width in the row.
  button: { width: 44, height: 44, margin: -12, alignItems: 'center', justifyContent: 'center' },
});
