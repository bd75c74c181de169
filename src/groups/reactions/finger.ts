import { PanResponder } from 'react-native';

import type { PickerStep } from './picker';

/** Leads the picker by the finger that holds the button: first the button has it, then, from its first movement on, the view around it. */
export function createFinger(lead: (step: PickerStep) => void) {
  let holds = false;
  let slides = false;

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
    onPanResponderMove: (_event, { dx, dy }) => lead({ slide: { dx, dy } }),
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: () => letGo('release'),
    onPanResponderTerminate: () => letGo('cancel'),
  });

  return {
    panHandlers,
    holds: () => holds,
    hold() {
      holds = true;
      lead('open');
    },
    /** The button has lost it. */
    leave() {
      if (!slides) letGo('cancel');
    },
  };
}
