import { useState } from 'react';

import type { Action } from './usePressGuard';

const DELAY = 200;

/** Tells when an action has been running for 200 ms. Its failure ends here: actions report their own. */
export function useAutomaticSpinner<Event>(action: Action<Event> | undefined) {
  const [spinning, setSpinning] = useState(false);

  const run = async (event: Event) => {
    if (!action) return;
    const timer = setTimeout(() => setSpinning(true), DELAY);
    try {
      await action(event);
    } catch {
      // The screen has shown what went wrong.
    }
    clearTimeout(timer);
    setSpinning(false);
  };
  return { spinning, run };
}
