import { useRef } from 'react';

import { trace } from '@/core/telemetry/trace';
import { timeout } from '@/core/timeout';

/** What a press does. A returned promise is its pending work. */
export type Action<Event = unknown> = (event: Event) => unknown;

const PAUSE = 300;

const isPending = (result: unknown): result is PromiseLike<unknown> =>
  typeof result === 'object' && result !== null && 'then' in result && typeof result.then === 'function';

/**
 * Lets one action of a control run at a time. The next press counts once the action has succeeded and 300 ms have passed
 * since the last one, or as soon as the action has failed. The failure itself goes on to the caller.
 */
export function usePressGuard<Event>(action: Action<Event> | undefined, onAccepted?: () => void) {
  const busy = useRef(false);

  return (event: Event): unknown => {
    if (!action) return undefined;
    if (busy.current) {
      trace('app', 'Skipping duplicate button press, previous operation still in progress', 'debug');
      return undefined;
    }
    busy.current = true;
    onAccepted?.();

    const free = () => {
      busy.current = false;
    };
    const pause = timeout(PAUSE);
    const fail = (error: unknown): never => {
      free();
      throw error;
    };
    const succeed = (answer: unknown) => {
      void pause.then(free);
      return answer;
    };

    try {
      const result = action(event);
      return isPending(result) ? result.then(succeed, fail) : succeed(result);
    } catch (error) {
      return fail(error);
    }
  };
}
