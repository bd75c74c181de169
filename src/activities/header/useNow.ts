import { useState } from 'react';

import { useAppState } from '@/core/device/useAppState';

/** The time at which the patient began to look at the screen: new each time the app comes to the foreground. */
export function useNow(): Date {
  const [now, setNow] = useState(() => new Date());
  useAppState(isActive => {
    if (isActive) setNow(new Date());
  });
  return now;
}
