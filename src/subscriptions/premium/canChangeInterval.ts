import type { SelfCareSubscription } from '@/core/subscriptions/subscription';

/** A subscriber keeps a discount and a paid year; only who pays by the month may choose the period anew. */
export const canChangeInterval = (subscription: Pick<SelfCareSubscription, 'interval' | 'discount'> | null) =>
  subscription?.interval === 'month' && !subscription.discount;
