import { useEffect } from 'react';

import { semverToNumber } from '@/core/config/appVersion';
import { useVersionInformation } from '@/core/root/contexts';
import type { VersionInformation } from '@/core/root/state';
import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';

/** How far the store's version is ahead; 0 while either is unknown or unreadable. */
function versionDifference(versions: VersionInformation | undefined): number {
  try {
    return versions ? semverToNumber(versions.latestVersion) - semverToNumber(versions.currentVersion) : 0;
  } catch {
    return 0;
  }
}

/** Only every sixth release is worth a mark. */
const isWorthAMark = (difference: number) => difference !== 0 && difference % 6 === 0;

/** Whether My page shows that an update waits. Opening the page once hides the mark until the difference changes. */
export function useShouldShowMePageBadge(): boolean {
  const versions = useVersionInformation();
  const clicked = useGetStorageValue('WAS_BADGE_NOTIFICATION_CLICKED');
  const last = useGetStorageValue('LAST_VERSION_DIFFERENCE');
  const { mutate: storeClicked } = useSetStorageValue('WAS_BADGE_NOTIFICATION_CLICKED');
  const { mutate: storeDifference } = useSetStorageValue('LAST_VERSION_DIFFERENCE');

  const isLoading = clicked.isLoading || last.isLoading;
  const difference = isLoading ? 0 : versionDifference(versions);
  const shows = isWorthAMark(difference) && clicked.data !== true;

  useEffect(() => {
    if (isLoading) return;
    if (shows && last.data !== difference) storeDifference(difference);
    if (clicked.data === true && last.data !== difference) storeClicked(false);
  }, [isLoading, shows, difference, clicked.data, last.data, storeDifference, storeClicked]);

  return shows;
}
