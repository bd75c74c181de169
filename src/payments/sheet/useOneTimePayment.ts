import { useState } from 'react';
import { z } from 'zod';

import { clientConfirmPayment, clientCreatePaymentMethod, clientCreateToken, clientHandleCardAction } from '@/core/payments/cardSteps';
import { createOrUpdateStripeCustomer } from '@/core/payments/customer';
import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { RequestError } from '@/core/server/errors';
import type { User } from '@/core/user/user';
import { randomId } from '@/platform/randomId';

interface PlannedPayment {
  idempotencyKey: string;
  priceId: string;
  paymentMethodId?: string;
}

/** Gives the secret with which the card provider takes the money. An empty one: nothing is left to pay. */
const createPaymentIntent = (api: Api, { idempotencyKey, priceId, paymentMethodId }: PlannedPayment): Promise<string> =>
  api(
    'stripe/payment_intents',
    { method: 'POST', body: { idempotency_key: idempotencyKey, price_id: priceId, payment_method: paymentMethodId } },
    async answer => (await schemaResponseHandler(z.object({ client_secret: z.string() }))(answer)).client_secret,
  );

/**
 * By patient, the secret of a payment of which nobody could tell whether it went through. It outlives the screen: the patient may close
 * it, and try again later.
 */
const unsettled = new Map<number, string>();

async function wasPaidBefore(patientId: number) {
  const clientSecret = unsettled.get(patientId);
  if (!clientSecret) return false;
  let isPaid = true;
  try {
    await clientHandleCardAction(clientSecret);
  } catch (error) {
    if (error instanceof RequestError) throw error; // still nobody can tell
    isPaid = false;
  }
  unsettled.delete(patientId);
  return isPaid;
}

/** A step that is repeated with the same key acts only once. */
const newKeys = () => ({ customer: randomId(), payment: randomId() });

interface OneTimePurchase {
  api: Api;
  user: User;
  priceId: string;
  /** The saved card; without one the card in the mounted card field pays. */
  currentPaymentMethodId?: string;
}

/** Buys something once, without a subscription. */
export function useOneTimePayment() {
  const [keys, setKeys] = useState(newKeys);

  async function pay({ api, user, priceId, currentPaymentMethodId }: OneTimePurchase) {
    if (await wasPaidBefore(user.id)) return;
    if (!user.patient_profile.stripe_customer_id) await createOrUpdateStripeCustomer(api, { idempotencyKey: keys.customer });
    const planned = { idempotencyKey: keys.payment, priceId, paymentMethodId: currentPaymentMethodId };
    const clientSecret = await createPaymentIntent(api, planned);
    if (!clientSecret) return;
    const cardId = currentPaymentMethodId ?? (await clientCreatePaymentMethod(await clientCreateToken()));
    try {
      await clientConfirmPayment(clientSecret, cardId);
    } catch (error) {
      if (error instanceof RequestError) unsettled.set(user.id, clientSecret);
      throw error;
    }
  }

  async function confirmPayment(purchase: OneTimePurchase) {
    try {
      await pay(purchase);
    } catch (error) {
      setKeys(newKeys());
      throw error;
    }
  }

  return { confirmPayment };
}
