import { useState } from 'react';

import { reportError } from '@/core/telemetry/trace';

import type { Action } from './usePressGuard';

const DELAY = 200;

/** Tells when an action has been running for 200 ms. Errors are only reported: the action itself tells the patient. */
export function useAutomaticSpinner<Event>(action: Action<Event> | undefined) {
  const [spinning, setSpinning] = useState(false);

  const run = async (event: Event) => {
    if (!action) return;
    const timer = setTimeout(() => setSpinning(true), DELAY);
    try {
      await action(event);
    } catch (error) {
      reportError(error);
    }
    clearTimeout(timer);
    setSpinning(false);
  };
  return { spinning, run };
}
