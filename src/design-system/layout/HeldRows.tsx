import { useEffect, useReducer, useState, type ReactNode } from 'react';

import { held } from '@/platform/held';

/**
 * Keeps a list as it is while its effects rest, as they do during maintenance, and brings the news once they run again: until then
 * `FlashList` knows only its old rows, and the app would end on the first that is gone.
 */
export function HeldRows({ children }: { children: ReactNode }) {
  const [areEffectsResting] = useState(() => held(false)); // no state: the first drawing after the rest must know it
  const [drawn, setDrawn] = useState(children);
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  const isResting = areEffectsResting.get();
  if (!isResting && drawn !== children) setDrawn(children);

  useEffect(() => {
    areEffectsResting.set(false);
    drawAgain();
    return () => areEffectsResting.set(true);
  }, [areEffectsResting]);

  return drawn;
}
