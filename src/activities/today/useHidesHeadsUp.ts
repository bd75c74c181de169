import { useLayoutEffect, useReducer } from 'react';

import type { CurrentActivities } from '@/core/activities/activity';
import { Optimizely } from '@/core/experiments/experiments';

/**
 * Whether the experiment hides the early notice of self-care. It is only asked for patients who have that notice, and again once the
 * service, which the start does not wait for, is ready.
 */
export function useHidesHeadsUp(current: CurrentActivities | null): boolean {
  const [hides, decide] = useReducer((_held: boolean, decided: boolean) => decided, false);
  const isReady = Optimizely.isReady();
  useLayoutEffect(() => {
    const hasNotice = current?.activities.some(({ type, required }) => type === 'self_care_activation' && !required);
    if (hasNotice) decide(Optimizely.decideAndGetVariant('premium_heads_up_activity') === 'variant_1');
  }, [current, isReady]);
  return hides;
}
