import { useEffect, useState } from 'react';

import { animationDuration } from './SuccessCreditCard';

/** Whether the banner of a changed card shows, and what brings it up. */
export function useCardChangeBanner(): [isShown: boolean, show: () => void] {
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setShown(false), animationDuration);
    return () => clearTimeout(timer);
  }, [isShown]);

  return [isShown, () => setShown(true)];
}
