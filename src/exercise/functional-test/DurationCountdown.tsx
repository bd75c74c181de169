import { useEffect, useEffectEvent, useState } from 'react';

import { blue, dark_blue, red } from '@/design-system/tokens/colors';
import { Timer } from '@/design-system/typography/Timer';

interface DurationCountdownProps {
  active: boolean;
  /** In seconds. */
  duration: number;
  /** When it began, on the clock of `performance.now()`. Late ticks and a hidden app cost no time. */
  since: number;
  isWarmup: boolean;
  onElapsed: () => void;
}

/** Counts the seconds down. Give it another `key` for another countdown. */
export function DurationCountdown({ active, duration, since, isWarmup, onElapsed }: DurationCountdownProps) {
  const [left, setLeft] = useState(duration);
  const elapsed = useEffectEvent(onElapsed);

  useEffect(() => {
    if (!active) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = (passed: number) => {
      timer = setTimeout(tick, since + (passed + 1) * 1000 - performance.now());
    };
    function tick() {
      const passed = Math.floor((performance.now() - since) / 1000);
      setLeft(Math.max(duration - passed, 0));
      if (passed < duration) wait(passed);
      else elapsed();
    }
    wait(0);
    return () => clearTimeout(timer);
  }, [active, duration, since]);

  const lastSeconds = left <= 5;
  if (isWarmup && lastSeconds) {
    return (
      <Timer role="timer" color={blue._100}>
        {left}
      </Timer>
    );
  }
  return (
    <Timer role="timer" color={lastSeconds && !isWarmup ? red._70 : dark_blue._70}>
      {`00:${String(left).padStart(2, '0')}`}
    </Timer>
  );
}
