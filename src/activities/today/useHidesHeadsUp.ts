import { useLayoutEffect, useReducer } from 'react';

import type { CurrentActivities } from '@/core/activities/activity';
import { Optimizely } from '@/core/experiments/experiments';

/**
 * Whether the experiment hides the early notice of self-care. It is decided only for patients who have that notice, and again each time
 * they come to Today, since the app starts without waiting for the service that decides.
 */
export function useHidesHeadsUp(current: CurrentActivities | null, isFocused: boolean): boolean {
  const [hides, decide] = useReducer((_held: boolean, decided: boolean) => decided, false);
  useLayoutEffect(() => {
    const hasNotice = current?.activities.some(({ type, required }) => type === 'self_care_activation' && !required);
    if (isFocused && hasNotice) decide(Optimizely.decideAndGetVariant('premium_heads_up_activity') === 'variant_1');
  }, [current, isFocused]);
  return hides;
}
