import dayjs from 'dayjs';

import type { SelfCareSubscription } from '@/core/subscriptions/subscription';

type Discounted = Pick<SelfCareSubscription, 'current_period_end' | 'discount'>;

/** Whether the next payment is reduced. Discounts that are not for a number of months are not shown. */
export function isNextSubscriptionPaymentDiscounted({ current_period_end, discount }: Discounted): boolean {
  const months = discount?.coupon.duration_in_months;
  if (!discount || !months) return false;
  return dayjs.unix(current_period_end).isBefore(dayjs.unix(discount.start).add(months, 'month'));
}
