import { useEffect, useEffectEvent } from 'react';
import { Keyboard, ScrollView } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/** iOS makes room for the keyboard itself, and brings the field that is typed into above it, which a mere spacer would not. */
export function KeyboardAwareScrollView({ onKeyboardShown, ...props }: KeyboardAwareScrollViewProps) {
  const tell = useEffectEvent(() => onKeyboardShown?.());
  useEffect(() => {
    const keyboard = Keyboard.addListener('keyboardDidShow', () => tell());
    return () => keyboard.remove();
  }, []);

  return <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets {...props} />;
}
