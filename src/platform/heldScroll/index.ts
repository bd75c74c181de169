import { useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

/** While it is held, a finger that began on the element does not scroll. Browsers must be told at its first movement, and by nobody else. */
export function useHeldScroll(element: RefObject<View | null>, isHeld: () => boolean) {
  useEffect(() => {
    const target = element.current as unknown as HTMLElement;
    const hold = (event: TouchEvent) => {
      if (isHeld() && event.cancelable) event.preventDefault();
    };
    target.addEventListener('touchmove', hold, { passive: false });
    return () => target.removeEventListener('touchmove', hold);
  }, [element, isHeld]);
}
