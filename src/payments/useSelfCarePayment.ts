import { useRef } from 'react';

import { clientConfirmPayment } from '@/core/payments/cardSteps';
import { createOrUpdateStripeCustomer } from '@/core/payments/customer';
import { getOpenInvoice } from '@/core/payments/invoices';
import { withCode } from '@/core/payments/promotionCode';
import { saveCreditCardInfo } from '@/core/payments/saveCreditCardInfo';
import type { Api } from '@/core/server/api';
import { createSelfcareSubscription, deleteSelfcareSubscription } from '@/core/subscriptions/purchaseRequests';
import { getSelfcareSubscription } from '@/core/subscriptions/requests';
import { isCurrent, type SelfCareSubscription } from '@/core/subscriptions/subscription';
import { reportError } from '@/core/telemetry/trace';
import { oneTabAtATime } from '@/platform/oneTabAtATime';
import { randomId } from '@/platform/randomId';

import { settlePrice, upgradeSubscription, type Purchase } from './upgradeSubscription';

/** A step that is repeated with the same key acts only once. */
const newKeys = () => ({ customer: randomId(), subscription: randomId(), card: randomId() });

const report = (error: unknown) => reportError(error, 'warn');

/** Saves the card that has just paid. A failure is only reported, since the payment itself has succeeded. */
async function rememberCard(api: Api, paymentMethodId: string, idempotencyKey: string) {
  const save = () => createOrUpdateStripeCustomer(api, { paymentMethodId, idempotencyKey });
  await save().catch(save).catch(report);
}

/** Saves the typed card although nothing was paid with it now: it pays the next period. */
async function keepTypedCard({ api, currentPaymentMethodId }: Purchase) {
  if (!currentPaymentMethodId) await saveCreditCardInfo(api).catch(report);
}

/** For patients who have a plan already, perhaps from an earlier try whose answer was lost: pays or changes it, and buys no second one. */
async function goOnWith(running: SelfCareSubscription, purchase: Purchase) {
  const settled = await settlePrice(running, purchase);
  if (!settled) return upgradeSubscription(purchase);
  await keepTypedCard(purchase);
  return settled;
}

/** The newest subscription, with its first invoice where that is still to be paid. */
async function getNewest(api: Api) {
  const [newest] = await getSelfcareSubscription(api);
  if (newest?.status !== 'incomplete') return { newest };
  const owed = await getOpenInvoice(api, newest.id);
  // Without an invoice the patient may have approved the payment in the bank's own app since the first request: look again.
  return owed ? { newest, owed } : { newest: (await getSelfcareSubscription(api))[0] };
}

/**
 * Returns the subscription and, if anything is left to pay, the secret with which its first invoice is paid. After a refused try that is
 * the same invoice again: the bank may still be asking the patient about it, and a second one could be paid as well.
 */
async function beginSubscription(
  { newest: earlier, owed }: Awaited<ReturnType<typeof getNewest>>,
  { api, priceId, promo }: Purchase,
  idempotencyKey: string,
) {
  if (earlier?.status === 'incomplete') {
    const isSame = earlier.priceId === priceId && earlier.discount?.coupon.id === promo?.coupon.id;
    if (isSame && owed) return { plan: earlier, clientSecret: owed.payment_intent.client_secret };
    await deleteSelfcareSubscription(api, earlier.id);
  }
  const plan = await withCode(promo?.id, createSelfcareSubscription({ api, idempotencyKey, priceId, couponId: promo?.id }));
  return { plan, clientSecret: plan.latest_invoice.payment_intent?.client_secret };
}

async function buy(purchase: Purchase, keys: ReturnType<typeof newKeys>): Promise<SelfCareSubscription> {
  const { api, user, currentPaymentMethodId } = purchase;
  if (!user.patient_profile.stripe_customer_id) await createOrUpdateStripeCustomer(api, { idempotencyKey: keys.customer });

  const begun = await oneTabAtATime('subscription', async () => {
    // The payment provider knows of a payment before the service does.
    const known = await getNewest(api);
    if (known.newest && isCurrent(known.newest)) return { running: known.newest };
    return beginSubscription(known, purchase, keys.subscription);
  });
  if ('running' in begun) return goOnWith(begun.running, purchase);
  const { plan, clientSecret } = begun;
  if (clientSecret) await rememberCard(api, await clientConfirmPayment(clientSecret, currentPaymentMethodId), keys.card);
  else await keepTypedCard(purchase); // a code took off everything
  return plan;
}

/** Buys a patient's first plan, and returns it. Without a saved card, the card in the mounted card field pays, and is saved. */
export function useSelfCarePayment() {
  const keys = useRef<ReturnType<typeof newKeys>>(undefined);

  async function saveCreditCardInfoAndCreateSubscription(purchase: Purchase) {
    try {
      return await buy(purchase, (keys.current ??= newKeys()));
    } catch (error) {
      keys.current = undefined;
      throw error;
    }
  }

  return { saveCreditCardInfoAndCreateSubscription };
}
