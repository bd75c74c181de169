import { useNotificationPermission } from '@/core/device/useNotificationPermission';
import { useGetStorageValue } from '@/core/storage/hooks';

/**
 * Whether the daily reminder is to be offered: from the second week on, and once more in a later week after "Not now". Never where the
 * device knows no notifications.
 */
export function useShouldShowDailyReminder(weekNumber: number | undefined): boolean {
  const { data: offer } = useGetStorageValue('DAILY_NOTIFICATION_REMINDER');
  const [notifications] = useNotificationPermission();
  if (!weekNumber || !offer || notifications === 'unavailable') return false;
  if (offer.state === 'snoozed') return weekNumber > offer.weekNumber;
  return offer.state === 'show' && weekNumber >= 2;
}
