import { useEffect, useEffectEvent } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';
import { useCoveredHeight } from './KeyboardSpacer';

/**
 * iOS makes room for the keyboard itself, and brings the line that is typed into above it, which a mere spacer would not. What fills
 * the page has to end above it, too: else the button at its foot lies behind a keyboard that may have no key to close it.
 */
export function KeyboardAwareScrollView({ onKeyboardShown, contentContainerStyle, ...props }: KeyboardAwareScrollViewProps) {
  const [covered, end] = useCoveredHeight();
  const tell = useEffectEvent(() => onKeyboardShown?.());
  useEffect(() => {
    const keyboard = Keyboard.addListener('keyboardDidShow', () => tell());
    return () => keyboard.remove();
  }, []);

  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        {...props}
        contentContainerStyle={[contentContainerStyle, covered > 0 && { marginBottom: covered }]}
      />
      <View {...end} />
    </>
  );
}
