import { setting } from '@/platform/settings';

import { useGetStorageValue } from '../storage/hooks';

/** Only in builds for developers, and there only once switched on. */
export function useShowDeveloperTools(): boolean {
  const { data } = useGetStorageValue('SHOW_DEVELOPER_TOOLS');
  return setting('DEBUG_INFO') === 'true' && data === true;
}
