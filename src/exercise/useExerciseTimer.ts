import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useState } from 'react';

import endAsset from '@/assets/sounds/exercise_timer_end.mp3';
import startAsset from '@/assets/sounds/exercise_timer_start.mp3';
import { reportError } from '@/core/telemetry/trace';
import { createSound } from '@/platform/sound';

const silent = (error: unknown) => reportError(error, 'warn');
const startSound = createSound(startAsset, { silentSwitch: 'ignored' }, silent);
const endSound = createSound(endAsset, { silentSwitch: 'ignored' }, silent);

/** How long the zero stays in view. */
const shownAfterEnd = 1500;

const tag = 'exerciseTimer';
const ignore = () => {}; // some browsers cannot stay awake

/** Counts the seconds of a timed exercise down from the moment of the press: late ticks and a hidden app cost no time. */
export function useExerciseTimer(seconds: number) {
  const [startedAt, setStartedAt] = useState<number>();
  const [timerTime, setTimerTime] = useState(seconds);

  useEffect(() => {
    if (startedAt === undefined) return;
    let timer: ReturnType<typeof setTimeout>;
    function tick(from: number) {
      const passed = Math.floor((Date.now() - from) / 1000);
      setTimerTime(Math.max(seconds - passed, 0));
      if (passed < seconds) {
        timer = setTimeout(tick, from + (passed + 1) * 1000 - Date.now(), from);
        return;
      }
      endSound.play();
      timer = setTimeout(setStartedAt, shownAfterEnd, undefined);
    }
    tick(startedAt);
    return () => clearTimeout(timer);
  }, [startedAt, seconds]);

  // A phone that falls asleep plays no end sound.
  const isTimerOn = startedAt !== undefined;
  useEffect(() => {
    if (!isTimerOn) return;
    const awake = activateKeepAwakeAsync(tag).catch(ignore);
    return () => void awake.then(() => deactivateKeepAwake(tag)).catch(ignore);
  }, [isTimerOn]);

  return {
    isTimerOn,
    timerTime,
    startTimer() {
      setTimerTime(seconds);
      setStartedAt(Date.now());
      startSound.play();
    },
    endTimer() {
      setStartedAt(undefined);
    },
  };
}
