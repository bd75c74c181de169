import { getGroupDates } from './groupDates';

const hour = 3_600_000;
const start = Date.parse('2026-03-01T08:00:00Z');
const month = 30 * 24;

test.each([
  [-24, 30, 30 * 24 - 23],
  [0, 31, month + 1],
  [1, 30, month],
  [10.5 * 24, 20, 469],
  [month - 0.5, 1, 1],
  [month + 12, 1, 0],
  [month + 36, 0, 0],
  [month + 240, 0, 0],
])('%s hours after the start of 30 days, %i days and %i hours are left', (hours, daysLeft, hoursLeft) => {
  const dates = getGroupDates({ startedAt: '2026-03-01T08:00:00', duration: month * 3600 }, start + hours * hour);
  expect(dates?.remaining).toEqual({ durationInDays: 30, daysLeft, hoursLeft });
  expect(dates?.startedAt.getTime()).toBe(start + Math.min(0, hours) * hour);
});

test('a group that has not started has no dates', () =>
  expect(getGroupDates({ startedAt: undefined, duration: 1 }, start)).toBeUndefined());
