import { isRunning, type SelfCareSubscription } from '@/core/subscriptions/subscription';

/** Whether the patient may choose between month and year: not during a paid year or a discount, which they would lose. */
export const canChangeInterval = (subscription: Pick<SelfCareSubscription, 'status' | 'interval' | 'discount'> | null) =>
  subscription !== null && (!isRunning(subscription) || (subscription.interval === 'month' && !subscription.discount));
