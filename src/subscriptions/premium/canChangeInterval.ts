import { isRunning, type SelfCareSubscription } from '@/core/subscriptions/subscription';

/** A subscriber keeps a discount and a paid year; only who pays by the month, or no longer pays, may choose the period anew. */
export const canChangeInterval = (subscription: Pick<SelfCareSubscription, 'status' | 'interval' | 'discount'> | null) =>
  subscription !== null && (!isRunning(subscription) || (subscription.interval === 'month' && !subscription.discount));
