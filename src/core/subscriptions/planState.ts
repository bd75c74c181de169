import type { SubscriptionStatus } from '../user/user';
import { isRunning } from './subscription';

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
