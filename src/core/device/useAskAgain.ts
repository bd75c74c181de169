import { useEffect, useEffectEvent, useState } from 'react';

import { useAppState } from './useAppState';

const firstPause = 3_000;
const longestPause = 60_000;

/**
 * Calls `ask` again and again while news is awaited and the app is in front: after 3 s, then each time after twice the last pause, at most
 * after a minute. A failed call counts as no news.
 */
export function useAskAgain(isAwaited: boolean, ask: () => Promise<unknown>) {
  const [isInFront, setInFront] = useState(true);
  useAppState(setInFront, true);
  const askNow = useEffectEvent(() => ask().catch(() => undefined));
  const isAsking = isAwaited && isInFront;

  useEffect(() => {
    if (!isAsking) return;
    let pause = firstPause;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const askLater = () => {
      timer = setTimeout(() => void askNow().then(() => timer && askLater()), pause);
      pause = Math.min(2 * pause, longestPause);
    };
    askLater();
    return () => {
      clearTimeout(timer);
      timer = undefined;
    };
  }, [isAsking]);
}
