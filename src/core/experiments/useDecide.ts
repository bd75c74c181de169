import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useReducer } from 'react';

import type { ExperimentDecision, ExperimentFlag } from './definitions';
import { Optimizely } from './experiments';

type Held = ExperimentDecision | undefined;
/** Deciding again for the same variant redraws nothing. */
const revise = (held: Held, next: Held) => (next?.variant === held?.variant && next?.userId === held?.userId ? held : next);

/** The decision for the patient; nothing on the first render. Attributes must stay the same record while they are the same. */
export function useDecide(flag: ExperimentFlag, attributes?: Record<string, unknown>): Held {
  const [decision, take] = useReducer(revise, undefined);
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isFocused) take(Optimizely.decide(flag, attributes));
  }, [flag, attributes, isFocused]);
  return decision;
}
