import { useGetStorageValue } from '@/core/storage/hooks';

/** Whether the daily reminder is to be offered: from the second week on, and once more in a later week after "Not now". */
export function useShouldShowDailyReminder(weekNumber: number | undefined): boolean {
  const { data: offer } = useGetStorageValue('DAILY_NOTIFICATION_REMINDER');
  if (!weekNumber || !offer) return false;
  if (offer.state === 'snoozed') return weekNumber > offer.weekNumber;
  return offer.state === 'show' && weekNumber >= 2;
}
