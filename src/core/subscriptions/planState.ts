import type { SubscriptionStatus } from '../user/user';
import { isRunning, type SelfCareSubscription } from './subscription';

/**
 * - `runs`: paid, and the service knows it
 * - `waits`: the payment provider and the service do not say the same yet. One of them hears of the payment, or of the end, later
 * - `failed`: a payment is missing
 */
export type PlanState = 'runs' | 'waits' | 'failed' | 'none';

const unpaid: (SubscriptionStatus | null)[] = ['incomplete', 'past_due', 'unpaid'];

/**
 * What is true of the patient's own plan. The service alone would speak of a failure to whoever has just paid.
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
  /** Null where no list could be read that names it. */
  plan: SelfCareSubscription | null;
  at: number;
}

/** In milliseconds. By then the payment provider's own list shows what was paid. */
const longestLag = 60_000;

export const withPlan = (plan: SelfCareSubscription, list: SelfCareSubscription[] = []) =>
  list.some(({ id }) => id === plan.id) ? list.map(one => (one.id === plan.id ? plan : one)) : [plan, ...list];

/** The payment provider's list, which may lack what was just paid, or show it unpaid: there it is paid. */
export function withPayment(list: SelfCareSubscription[] | undefined, listedAt: number, payment: Payment | undefined) {
  if (!payment?.plan || listedAt > payment.at + longestLag) return list;
  const { id, priceId } = payment.plan;
  const listed = list?.find(one => one.id === id);
  // One that is unpaid at another price was changed since.
  const isLate = !listed || (unpaid.includes(listed.status) && listed.priceId === priceId);
  return isLate ? withPlan({ ...payment.plan, status: 'active' }, list) : list;
}
