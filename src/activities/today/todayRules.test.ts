import type { PlanActivity } from '@/core/activities/activity';

import { hasPaymentLock, isInvitationDay, lastUnlocked } from './todayRules';

/** "d" is done, "o" open. */
const plan = (marks: string, type: 'introduction' | 'update_payment_method' = 'introduction') =>
  marks.split('').map((mark, id): PlanActivity => ({ id, type, required: true, completed_on: mark === 'd' ? '2026-05-04T09:00:00Z' : '' }));

test.each([
  ['ooo', 0, false, 'oxx'],
  ['doo', 0, false, 'oox'],
  ['odo', 0, false, 'ooo'],
  ['ooo', 0, true, 'ooo'],
  ['ooo', 1, false, 'ooo'],
  ['ooo', undefined, false, 'ooo'],
])('activities %s in week %s, unlocked market %s: shown as %s', (marks, week, weekZeroUnlocked, shown) => {
  const last = lastUnlocked(plan(marks), week, weekZeroUnlocked);
  expect(
    marks
      .split('')
      .map((_mark, index) => (index > last ? 'x' : 'o'))
      .join(''),
  ).toBe(shown);
});

test.each([
  ['SE', 'o', true],
  ['SE', 'd', false],
  ['UK', 'o', false],
])('an update of the payment method in %s, %s: everything waits %s', (market, mark, waits) => {
  expect(hasPaymentLock(market, plan(mark, 'update_payment_method'))).toBe(waits);
});

test.each([
  [1, 4, false],
  [1, 5, true],
  [5, 5, false],
  [6, 1, true],
  [undefined, undefined, false],
])('week %s, day %s: a friend may be invited %s', (week, day, may) => {
  expect(isInvitationDay(week, day)).toBe(may);
});
