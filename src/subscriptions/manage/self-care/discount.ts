import dayjs from 'dayjs';

import type { SelfCareSubscription } from '@/core/subscriptions/subscription';

type Discounted = Pick<SelfCareSubscription, 'current_period_end' | 'discount'>;

/** Only a discount for a number of months is told of, and only while one of them is still to be paid. */
export function isNextSubscriptionPaymentDiscounted({ current_period_end, discount }: Discounted): boolean {
  const months = discount?.coupon.duration_in_months;
  if (!discount || !months) return false;
  return dayjs.unix(current_period_end).isBefore(dayjs.unix(discount.start).add(months, 'month'));
}
