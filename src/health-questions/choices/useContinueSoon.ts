import { useEffect, useRef } from 'react';

/** Time to see what was chosen. */
const pause = 400;

/** Goes on by itself after a choice; of two choices in a row only the last one counts. */
export function useContinueSoon(onNext: () => Promise<void>) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void onNext(), pause);
  };
}
