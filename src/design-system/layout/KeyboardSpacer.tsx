import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, Keyboard, View, type LayoutChangeEvent } from 'react-native';

import { keyboardEvents } from './keyboardEvents';

/** Stands below a screen's content and grows by the height with which the keyboard covers it, where the system makes no room itself. */
export function KeyboardSpacer({ onRoomMade }: { onRoomMade?: () => void }) {
  const spacer = useRef<View>(null);
  const keyboardTop = useRef(Infinity);
  const [room, setRoom] = useState(0);

  /** Again when the page has become higher: the tabs below it leave a moment after the keyboard has come. */
  const makeRoom = useCallback(() => {
    if (keyboardTop.current === Infinity) return setRoom(0);
    // Not by `measureInWindow`: on Android it counts from below the status bar, the keyboard from the display's upper edge.
    return spacer.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      // On a page too full to give way, the spacer's end moves down as it grows: without a limit it would grow for ever.
      const end = Math.min(pageY + height, Dimensions.get('screen').height);
      setRoom(Math.max(0, end - keyboardTop.current));
    });
  }, []);

  useEffect(() => {
    const follow = (top: number) => {
      keyboardTop.current = top;
      makeRoom();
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
  }, [makeRoom]);

  function settle({ nativeEvent }: LayoutChangeEvent) {
    makeRoom();
    if (nativeEvent.layout.height > 0) onRoomMade?.();
  }

  return <View ref={spacer} onLayout={settle} style={{ height: room }} />;
}
