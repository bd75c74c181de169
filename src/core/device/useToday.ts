import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const minute = 60_000;
/** The date at this moment, which a screen may not have drawn yet. */
export const dateNow = () => dayjs().format('YYYY-MM-DD');

/** Calls `look` at midnight, and once a minute until then: timers of a sleeping device are late, and clocks and time zones change. */
export function followClock(look: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(
      () => {
        look();
        wait();
      },
      Math.min(minute, dayjs().endOf('day').diff() + 1),
    );
  };
  wait();
  const subscription = AppState.addEventListener('change', look);
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
}

/** The date where the patient is, also in an app that stays open overnight. */
export const useToday = (): string => useSyncExternalStore(followClock, dateNow);
