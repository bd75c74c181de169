import { useEffect, useEffectEvent } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';
import { useCoveredHeight } from './KeyboardSpacer';

/**
 * iOS makes room for the keyboard itself, and scrolls the line that is typed into above it. What fills the page has to end above the
 * keyboard, too: the button at its foot would otherwise lie behind a keyboard that may have no key to close it.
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
