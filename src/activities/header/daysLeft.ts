import dayjs from 'dayjs';

const localMidnight = (date: string) => dayjs(date.slice(0, 10));

/** Calendar days until a trial expires; a change of the clock never moves them. */
export function trialDaysLeft(startedOn: string, expiresOn: string, now: Date): number {
  const start = localMidnight(startedOn);
  return localMidnight(expiresOn).diff(start, 'day') - dayjs(now).diff(start, 'day');
}

/** Days until a treatment ends, a day that has begun counting whole. Adding 0 turns -0 into 0. */
export const treatmentDaysLeft = (endsAt: string, now: Date) => Math.ceil(localMidnight(endsAt).diff(now, 'hour') / 24) + 0;
