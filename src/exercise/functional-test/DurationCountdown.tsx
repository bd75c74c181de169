import { useEffect, useEffectEvent, useState } from 'react';

import { blue, dark_blue, red } from '@/design-system/tokens/colors';
import { Timer } from '@/design-system/typography/Timer';

import { tellSecondsLeft } from '../secondsLeft';

interface DurationCountdownProps {
  active: boolean;
  /** In seconds. */
  duration: number;
  /** When it began. */
  since: number;
  isWarmup: boolean;
  onElapsed: () => void;
}

/** Counts the seconds down. Give it another `key` for another countdown. */
export function DurationCountdown({ active, duration, since, isWarmup, onElapsed }: DurationCountdownProps) {
  const [left, setLeft] = useState(duration);
  const tell = useEffectEvent((now: number) => {
    setLeft(now);
    if (now === 0) onElapsed();
  });
  useEffect(() => (active ? tellSecondsLeft(duration, since, now => tell(now)) : undefined), [active, duration, since]);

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
