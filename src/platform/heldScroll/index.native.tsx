import { cloneElement, createContext, useContext, useLayoutEffect, useState } from 'react';

import type { HoldableScrollProps, UseHeldScroll } from './types';

const Hold = createContext<(isHeld: boolean) => void>(() => {});

/** Holds the page with a property: what is set past React may be undone when another part of the screen is drawn. */
export function HoldableScroll({ children }: HoldableScrollProps) {
  const [isHeld, setHeld] = useState(false);
  return <Hold value={setHeld}>{isHeld ? cloneElement(children, { scrollEnabled: false }) : children}</Hold>;
}

/** Also lets go of the page when the element that holds it is removed: it then never hears that the finger has gone. */
export const useHeldScroll: UseHeldScroll = (_element, isHeld) => {
  const hold = useContext(Hold);
  useLayoutEffect(() => {
    if (!isHeld) return undefined;
    hold(true);
    return () => hold(false);
  }, [hold, isHeld]);
};
