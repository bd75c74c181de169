import dayjs from 'dayjs';
import { useState } from 'react';

import { useAppState } from './useAppState';

const today = () => dayjs().format('YYYY-MM-DD');

/** The date where the patient is. An app left open overnight wakes up on the new day. */
export function useToday(): string {
  const [date, setDate] = useState(today);
  useAppState(isActive => {
    if (isActive) setDate(today());
  });
  return date;
}
