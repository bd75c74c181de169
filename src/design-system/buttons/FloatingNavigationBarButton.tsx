import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslate } from '@/localisation/useTranslate';

import { Glyph } from '../icons/Glyph';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { KeyboardDismissingPressable } from './KeyboardDismissingPressable';
import { TouchRoom } from './TouchRoom';

interface FloatingNavigationBarButtonProps {
  alignment?: string;
  /** "close", or a picture. */
  icon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/** A round button over the upper corner of a picture. */
export function FloatingNavigationBarButton({ alignment, icon, onPress, style, 'aria-label': label }: FloatingNavigationBarButtonProps) {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable
      aria-label={label ?? (icon === 'close' ? translate('TRANSLATION.CLOSE') : undefined)}
      testID={`floatingNavigationBarButton-${alignment}`}
      hitSlop={SpacingScale.lg}
      onPress={onPress}
      style={[styles.button, alignment === 'left' ? styles.left : styles.right, style]}
    >
      <TouchRoom x={SpacingScale.lg} y={SpacingScale.lg} />
      {icon === 'close' ? <Glyph name="close" size={18} /> : icon}
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: SpacingScale.md,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: SpacingScale.md },
  right: { right: SpacingScale.md },
});
