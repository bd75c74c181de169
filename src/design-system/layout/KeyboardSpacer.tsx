import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, Keyboard, View, type LayoutChangeEvent } from 'react-native';

import { keyboardEvents } from './keyboardEvents';

/** By how much the keyboard covers a view's lower end. Give the second value to that view as its properties. */
export function useCoveredHeight(onRoomMade?: () => void) {
  const ref = useRef<View>(null);
  const keyboardTop = useRef(Infinity);
  const [covered, setCovered] = useState(0);

  /** Also called when the page becomes higher: the tabs below it disappear a moment after the keyboard has come. */
  const measure = useCallback(() => {
    if (keyboardTop.current === Infinity) return setCovered(0);
    // Not by `measureInWindow`: on Android it counts from below the status bar, the keyboard from the display's upper edge.
    return ref.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      // On a page that is too full to shrink, the spacer's end moves down as it grows: without a limit it would grow for ever.
      const end = Math.min(pageY + height, Dimensions.get('screen').height);
      setCovered(Math.max(0, end - keyboardTop.current));
    });
  }, []);

  useEffect(() => {
    const follow = (top: number) => {
      keyboardTop.current = top;
      measure();
    };
    const opening = Keyboard.addListener(keyboardEvents.opens, event => {
      const { screenY, height } = event.endCoordinates;
      if (screenY !== keyboardTop.current) Keyboard.scheduleLayoutAnimation(event);
      follow(height > 0 ? screenY : Infinity); // one that floats has no height here, and can be moved away
    });
    const closing = Keyboard.addListener(keyboardEvents.closes, () => follow(Infinity));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, [measure]);

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    measure();
    if (nativeEvent.layout.height > 0) onRoomMade?.();
  }

  return [covered, { ref, onLayout }] as const;
}

/** Stands below a screen's content and grows by the height with which the keyboard covers it, where the system makes no room itself. */
export function KeyboardSpacer({ onRoomMade }: { onRoomMade?: () => void }) {
  const [covered, end] = useCoveredHeight(onRoomMade);
  return <View {...end} style={{ height: covered }} />;
}
