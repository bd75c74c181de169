import type { Discount } from '@/core/subscriptions/subscription';

import { isNextSubscriptionPaymentDiscounted } from './discount';

const seconds = (date: string) => Date.parse(date) / 1000;

test.each([
  ['2026-02-10T11:59:59Z', 1, true],
  ['2026-02-10T12:00:00Z', 1, false],
  ['2026-02-10T12:00:00Z', 2, true],
  ['2026-02-01T12:00:00Z', null, false],
])('a payment on %s, with %s months off from 10 January, is discounted: %s', (payment, duration_in_months, expected) => {
  const discount = { start: seconds('2026-01-10T12:00:00Z'), coupon: { duration_in_months } } as Discount;
  expect(isNextSubscriptionPaymentDiscounted({ current_period_end: seconds(payment), discount })).toBe(expected);
});
