import { z } from 'zod';

import { couponSchema } from '../payments/coupon';

/** The two plans that patients pay themselves. */
export type PremiumType = 'selfCare' | 'guidedCare';

const discountSchema = z.object({
  id: z.string(),
  checkout_session: z.string().nullable(),
  coupon: couponSchema,
  customer: z.string(),
  end: z.number().nullable(),
  invoice: z.string().nullable(),
  invoice_item: z.string().nullable(),
  promotion_code: z.string().nullable(),
  start: z.number(),
  subscription: z.string(),
});
export type Discount = z.infer<typeof discountSchema>;

const itemSchema = z.object({
  id: z.string(),
  price: z.object({
    id: z.string(),
    unit_amount: z.number(),
    /** "guided_care" marks that plan; self-care has none. */
    metadata: z.object({ premium_type: z.string().optional() }),
    recurring: z.object({ interval: z.enum(['day', 'week', 'month', 'year']), interval_count: z.number().optional() }).nullable(),
  }),
});

/** As the payment provider keeps it. */
export const subscriptionSchema = z.object({
  id: z.string(),
  current_period_end: z.number(),
  current_period_start: z.number(),
  /** Any other status, such as "paused", counts as "canceled": the plan does not run, and costs nothing. */
  status: z.enum(['incomplete', 'incomplete_expired', 'trialing', 'active', 'past_due', 'canceled', 'unpaid']).catch('canceled'),
  cancel_at_period_end: z.boolean(),
  discount: discountSchema.nullish(),
  items: z.object({ data: z.tuple([itemSchema], itemSchema) }),
});

/** The record as the app uses it, with the price of its first item. Other items do not matter. */
export function withPrice<S extends z.infer<typeof subscriptionSchema>>({ items, ...subscription }: S) {
  const { id: itemId, price } = items.data[0];
  const interval = price.recurring?.interval;
  return {
    ...subscription,
    itemId,
    priceId: price.id,
    price: price.unit_amount,
    monthPrice: interval === 'year' ? price.unit_amount / 12 : price.unit_amount,
    interval,
    metadata: price.metadata,
  };
}

export const transformedSubscription = subscriptionSchema.transform(withPrice);
/** Amounts are in öre, times in seconds. */
export type SelfCareSubscription = z.infer<typeof transformedSubscription>;

export const isRunning = ({ status }: Pick<SelfCareSubscription, 'status'>) => status === 'active' || status === 'trialing';

/** A payment is missing: for the next period, or for a change of plan. */
export const isOwing = ({ status }: Pick<SelfCareSubscription, 'status'>) => status === 'past_due' || status === 'unpaid';

/** The patient has this plan already: it can be changed, or its invoice paid, but no second one may be bought. */
export const isCurrent = (subscription: Pick<SelfCareSubscription, 'status'>) => isRunning(subscription) || isOwing(subscription);

/** The plan with the physiotherapist in the chat. */
export const hasGuidedCare = (subscription: Pick<SelfCareSubscription, 'metadata'> | null) =>
  subscription?.metadata.premium_type === 'guided_care';
