import { PanResponder, type GestureResponderEvent } from 'react-native';

import type { PickerStep } from './picker';

/** Leads the picker by the finger that holds the button: first the button has it, then, from its first movement on, the view around it. */
export function createFinger(lead: (step: PickerStep) => void) {
  let holds = false;
  let slides = false;
  /** Where it held the button: browsers tell of a movement only once it has gone some way. */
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
    /** The button has lost it. */
    leave() {
      if (!slides) letGo('cancel');
    },
  };
}
