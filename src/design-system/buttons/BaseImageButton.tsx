import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardDismissingPressable, type KeyboardDismissingPressableProps } from './KeyboardDismissingPressable';
import { TouchRoom } from './TouchRoom';

export interface BaseImageButtonProps extends Omit<KeyboardDismissingPressableProps, 'style' | 'children'> {
  /** The picture. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A picture to press. Give it an `aria-label`: a picture says nothing to a screen reader. */
export function BaseImageButton({ children, style, ...rest }: BaseImageButtonProps) {
  return (
    <KeyboardDismissingPressable hitSlop={1} {...rest} style={[styles.button, style]}>
      <TouchRoom y={1} />
      {children}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({ button: { width: 55, height: 42, alignItems: 'center', justifyContent: 'center' } });
