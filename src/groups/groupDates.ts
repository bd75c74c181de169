import type { Group } from './group';

const hour = 3_600_000;
const day = 24 * hour;

/** Milliseconds since 1970. A server's time without an offset counts as UTC. */
export const instantOf = (time: string) => Date.parse(/(z|[+-]\d\d:?\d\d)$/i.test(time) ? time : `${time}Z`);

/** The server's clock may be ahead of this device's: a time in the future becomes the present. */
export const notInFuture = (time: string, now: number) => new Date(Math.min(instantOf(time), now));

/** How much time the group has left; undefined before it has started. A day or an hour that has begun counts as a whole one. */
export function getGroupDates({ startedAt, duration }: Pick<Group, 'startedAt' | 'duration'>, now: number) {
  if (!startedAt) return undefined;
  const start = instantOf(startedAt);
  const left = duration * 1000 - Math.abs(now - start);
  const wholeLeft = (unit: number) => Math.max(0, Math.trunc(left / unit) + 1);
  const remaining = { durationInDays: duration / 86_400, daysLeft: wholeLeft(day), hoursLeft: wholeLeft(hour) };
  return { startedAt: new Date(Math.min(start, now)), remaining };
}

export type GroupDates = NonNullable<ReturnType<typeof getGroupDates>>;
