import { useEffect, useEffectEvent } from 'react';

import type { HoldableScrollProps, UseHeldScroll } from './types';

export const HoldableScroll = ({ children }: HoldableScrollProps) => children;

/** The page can be held only from the finger's first movement on, and not by React's own listeners: they are passive. */
export const useHeldScroll: UseHeldScroll = (element, isHeld) => {
  const hold = useEffectEvent((event: TouchEvent) => {
    if (isHeld && event.cancelable) event.preventDefault();
  });
  useEffect(() => {
    const target = element.current as unknown as HTMLElement;
    const onMove = (event: TouchEvent) => hold(event);
    target.addEventListener('touchmove', onMove, { passive: false });
    return () => target.removeEventListener('touchmove', onMove);
  }, [element]);
};
