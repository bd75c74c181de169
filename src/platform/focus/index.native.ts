import { AccessibilityInfo } from 'react-native';

import type { Focus } from './types';

/** In milliseconds. Sooner, the view is not on the screen yet, or the reader turns to something else on it. */
const settling = 500;

export const { takeFocus, goOnWriting, isWithoutPointer }: Focus = {
  takeFocus(view) {
    if (!view) return;
    const timer = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'), settling);
    return () => clearTimeout(timer);
  },
  goOnWriting() {}, // phones put the caret there by themselves
  isWithoutPointer: () => AccessibilityInfo.isScreenReaderEnabled(),
};
