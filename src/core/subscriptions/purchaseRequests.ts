import { randomId } from '@/platform/randomId';

import { invoiceSchema } from '../payments/invoices';
import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { subscriptionSchema, transformedSubscription, withPrice } from './subscription';

/** The answer brings the invoice that is to be paid now. */
const withInvoice = schemaResponseHandler(subscriptionSchema.extend({ latest_invoice: invoiceSchema }).transform(withPrice));
const query = { 'expand[]': 'latest_invoice.payment_intent' };

interface Purchase {
  api: Api;
  priceId: string;
  /** The id of a promotion code. */
  couponId?: string;
}

/** Begins a subscription, whose first invoice is still to be paid. */
export const createSelfcareSubscription = ({ api, idempotencyKey, priceId, couponId }: Purchase & { idempotencyKey: string }) =>
  api(
    'stripe/subscriptions',
    {
      method: 'POST',
      query,
      body: {
        payment_behavior: 'default_incomplete',
        idempotency_key: idempotencyKey,
        items: [{ price: priceId }],
        promotion_code: couponId,
      },
    },
    withInvoice,
  );

/** Gives the running subscription another price. The difference is invoiced at once. */
export const changeKvPremiumSubscription = ({ api, priceId, patientId, couponId }: Purchase & { patientId: number }) =>
  api(
    'stripe/change_subscription',
    {
      method: 'PUT',
      query,
      body: {
        payment_behavior: 'default_incomplete',
        idempotency_key: randomId(),
        change_to_stripe_price_id: priceId,
        patient_id: patientId,
        proration_behavior: 'always_invoice',
        cancel_at_period_end: false,
        promotion_code: couponId,
      },
    },
    withInvoice,
  );

export const deleteSelfcareSubscription = (api: Api, subscriptionId: string) =>
  api(path`stripe/subscriptions/${subscriptionId}`, { method: 'DELETE' }, schemaResponseHandler(transformedSubscription));
