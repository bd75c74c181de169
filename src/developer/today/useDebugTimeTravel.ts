import { useGetStorageValue } from '@/core/storage/hooks';
import { setting } from '@/platform/settings';

/** Only in builds for developers, and there only once switched on. */
export function useDebugTimeTravel(): boolean {
  const { data } = useGetStorageValue('SHOW_TIME_TRAVEL');
  return setting('DEBUG_INFO') === 'true' && data === true;
}
