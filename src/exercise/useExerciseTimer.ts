import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useState } from 'react';

import endAsset from '@/assets/sounds/exercise_timer_end.mp3';
import startAsset from '@/assets/sounds/exercise_timer_start.mp3';
import { reportError } from '@/core/telemetry/trace';
import { createSound } from '@/platform/sound';

import { tellSecondsLeft } from './secondsLeft';

const silent = (error: unknown) => reportError(error, 'warn');
const startSound = createSound(startAsset, { silentSwitch: 'ignored' }, silent);
const endSound = createSound(endAsset, { silentSwitch: 'ignored' }, silent);

/** How long the zero stays in view. */
const shownAfterEnd = 1500;

const tag = 'exerciseTimer';
const ignore = () => {}; // some browsers cannot stay awake

/** Counts the seconds of a timed exercise down from the moment of the press. */
export function useExerciseTimer(seconds: number) {
  const [startedAt, setStartedAt] = useState<number>();
  const [timerTime, setTimerTime] = useState(seconds);

  useEffect(() => {
    if (startedAt === undefined) return;
    let end: ReturnType<typeof setTimeout>;
    const stop = tellSecondsLeft(seconds, startedAt, left => {
      setTimerTime(left);
      if (left > 0) return;
      endSound.play();
      end = setTimeout(setStartedAt, shownAfterEnd, undefined);
    });
    return () => {
      stop();
      clearTimeout(end);
    };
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
