import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

/**
 * For a list that the patient searches through: what is found begins at its top. A drag puts the keyboard away; `keyboardDismissMode`
 * would also end the typing in browsers, which take it for a drag when a scrolled list gets shorter.
 */
export function useResultsFromTop<Item>(search: string) {
  const ref = useRef<FlashListRef<Item>>(null);
  useEffect(() => ref.current?.scrollToOffset({ offset: 0, animated: false }), [search]);
  return { ref, onScrollBeginDrag: Keyboard.dismiss, onTouchMove: Keyboard.dismiss }; // browsers tell only of the touch
}
