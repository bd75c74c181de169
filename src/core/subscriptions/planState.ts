import type { SubscriptionStatus } from '../user/user';
import { isRunning, type SelfCareSubscription } from './subscription';

/**
 * - `runs`: paid, and the service knows it
 * - `waits`: the payment provider and the service disagree, since one of them has not heard of a payment, or of the plan's end, yet
 * - `failed`: a payment is missing
 */
export type PlanState = 'runs' | 'waits' | 'failed' | 'none';

const unpaid: (SubscriptionStatus | null)[] = ['incomplete', 'past_due', 'unpaid'];

/**
 * The state of the patient's own plan. Judged by the service alone, it would be "failed" for patients who have just paid.
 *
 * @param known the status in the patient's record
 * @param provided the provider's: "loading" while it is asked, null when it could not tell
 */
export function judgePlan(known: SubscriptionStatus | null, provided: SubscriptionStatus | 'loading' | null): PlanState {
  const runs = known !== null && isRunning({ status: known });
  if (provided !== null && provided !== 'loading' && isRunning({ status: provided }) !== runs) return 'waits';
  if (runs) return 'runs';
  return unpaid.includes(known) && provided !== 'loading' ? 'failed' : 'none';
}

/** What was paid last in this app. */
export interface Payment {
  /** Null if the list of plans could not be read. */
  plan: SelfCareSubscription | null;
  /** The price that the provider's list had when the payment was made. */
  formerPrice?: string;
  at: number;
}

/** In milliseconds. After that the payment provider's own list must show the payment. */
const longestLag = 60_000;

export const withPlan = (plan: SelfCareSubscription, list: SelfCareSubscription[] = []) =>
  list.some(({ id }) => id === plan.id) ? list.map(one => (one.id === plan.id ? plan : one)) : [plan, ...list];

/**
 * The payment provider's list of plans with the one that was just paid. For a while the list itself may lack that plan, or show it as unpaid
 * or at its former price.
 */
export function withPayment(list: SelfCareSubscription[] | undefined, listedAt: number, payment: Payment | undefined) {
  if (!payment?.plan || listedAt > payment.at + longestLag) return list;
  const { id, priceId } = payment.plan;
  const listed = list?.find(one => one.id === id);
  // A running plan is listed at its former price until the list knows of the payment. At any other price it was changed again since.
  const isLate =
    !listed || (listed.priceId === priceId ? unpaid.includes(listed.status) : isRunning(listed) && listed.priceId === payment.formerPrice);
  return isLate ? withPlan({ ...payment.plan, status: 'active' }, list) : list;
}
