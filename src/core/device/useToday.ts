import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const minute = 60_000;
/** The date at this moment, which a screen may not have drawn yet. */
export const dateNow = () => dayjs().format('YYYY-MM-DD');

/** At midnight, and each minute until then: devices that sleep are late, and clocks and time zones change. */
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

/** The date where the patient is, also in an app that stays open overnight. Only a new date draws anew. */
export const useToday = (): string => useSyncExternalStore(followClock, dateNow);
