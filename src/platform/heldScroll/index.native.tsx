import { cloneElement, createContext, useContext, useLayoutEffect, useState } from 'react';

import type { HoldableScrollProps, UseHeldScroll } from './types';

const Hold = createContext<(isHeld: boolean) => void>(() => {});

/** The page rests by a property: what is set past React, the next drawing of another part of the screen may undo. */
export function HoldableScroll({ children }: HoldableScrollProps) {
  const [isHeld, setHeld] = useState(false);
  return <Hold value={setHeld}>{isHeld ? cloneElement(children, { scrollEnabled: false }) : children}</Hold>;
}

/** Also lets go of the page when what held it closes, since it then hears no more of the finger. */
export const useHeldScroll: UseHeldScroll = (_element, isHeld) => {
  const hold = useContext(Hold);
  useLayoutEffect(() => {
    if (!isHeld) return undefined;
    hold(true);
    return () => hold(false);
  }, [hold, isHeld]);
};
