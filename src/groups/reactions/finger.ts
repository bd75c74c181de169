import { PanResponder, type GestureResponderEvent } from 'react-native';

import type { PickerStep } from './picker';

/** Controls the picker with the finger that holds the button. Once the finger moves, the view around the button takes the touch over. */
export function createFinger(lead: (step: PickerStep) => void) {
  let holds = false;
  let slides = false;
  /** Where the long press began. Browsers report a movement only after some distance, so the gesture's own start is too late. */
  let start = { pageX: 0, pageY: 0 };

  function letGo(step: PickerStep) {
    holds = false;
    slides = false;
    lead(step);
  }
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture() {
      slides = holds;
      return slides;
    },
    onPanResponderMove: (_event, { moveX, moveY }) => lead({ slide: { dx: moveX - start.pageX, dy: moveY - start.pageY } }),
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: () => letGo('release'),
    onPanResponderTerminate: () => letGo('cancel'),
  });

  return {
    panHandlers,
    hold({ nativeEvent }: GestureResponderEvent) {
      holds = true;
      start = nativeEvent;
      lead('open');
    },
    /** The button no longer has the touch. */
    leave() {
      if (!slides) letGo('cancel');
    },
  };
}
