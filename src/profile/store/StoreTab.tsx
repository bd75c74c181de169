import { useIsFocused } from '@react-navigation/native';
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';

import type { HomeTabs } from '@/core/navigation/routes';
import { timeout } from '@/core/timeout';
import { fetchAfterScreens, lazyScreen } from '@/design-system/layout/lazyScreen';

const StoreScreen = lazyScreen(() => import('./StoreScreen'));

/** Loads the web shop some seconds after Today, so as not to slow that down, or earlier if the patient opens the tab. */
export function StoreTab(props: BottomTabScreenProps<HomeTabs, 'Store'>) {
  const isFocused = useIsFocused();
  const [isDue, setIsDue] = useState(isFocused);
  if (isFocused && !isDue) setIsDue(true);

  useEffect(() => {
    void fetchAfterScreens(() => timeout(5_000)).then(() => setIsDue(true));
  }, []);

  return isDue && <StoreScreen {...props} />;
}
