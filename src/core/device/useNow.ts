import dayjs from 'dayjs';
import { useState } from 'react';

import { useAppState } from './useAppState';
import { useToday } from './useToday';

/** The time at which the patient began to look at the screen, or this day's beginning, should the app stay open overnight. */
export function useNow(): Date {
  const [now, setNow] = useState(() => new Date());
  useAppState(isActive => {
    if (isActive) setNow(new Date());
  });
  const midnight = dayjs(useToday()).toDate();
  return now > midnight ? now : midnight;
}
