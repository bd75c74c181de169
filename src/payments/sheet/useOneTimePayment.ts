import { useMutation } from '@tanstack/react-query';

import { clientConfirmPayment, clientCreatePaymentMethod, clientCreateToken, clientReadPayment } from '@/core/payments/cardSteps';
import { readConsultationPayment, updateConsultationPayment } from '@/core/payments/consultationPayment';
import { createOrUpdateStripeCustomer, readClientSecret } from '@/core/payments/customer';
import { ConsultationPaymentQueryKey } from '@/core/payments/useAwaitedConsultation';
import type { Api } from '@/core/server/api';
import type { User } from '@/core/user/user';
import { randomId } from '@/platform/randomId';

interface PaymentIntentBody {
  idempotency_key: string;
  price_id: string;
  payment_method?: string;
}

/** Returns the secret for the payment: the same one again for the same body, and an empty one if nothing is left to pay. */
const createPaymentIntent = (api: Api, body: PaymentIntentBody): Promise<string> =>
  api('stripe/payment_intents', { method: 'POST', body }, readClientSecret);

interface OneTimePurchase {
  api: Api;
  user: User;
  priceId: string;
  /** The saved card; without one the card in the mounted card field pays. */
  currentPaymentMethodId?: string;
}

/** The money is taken, or on its way. */
const paid = ['succeeded', 'processing', 'requires_capture'];

/**
 * Returns the payment that an earlier try has begun, so that it is continued. The bank may still be asking the patient about it, or only
 * its answer was lost: a second payment could be taken as well.
 */
async function resumePayment({ api, user, priceId }: OneTimePurchase) {
  const payment = await readConsultationPayment(user.id);
  if (!payment) return undefined;
  const clientSecret = await createPaymentIntent(api, payment.body);
  const status = clientSecret && (await clientReadPayment(clientSecret));
  if (paid.includes(status)) return { payment, clientSecret: '' };
  if (status !== 'canceled' && payment.body.price_id === priceId) return { payment, clientSecret };
  // Forgets it, unless another tab has already begun a new payment.
  const isSame = (key?: string) => key === payment.body.idempotency_key;
  await updateConsultationPayment(user.id, held => (isSame(held?.body.idempotency_key) ? undefined : held));
  return undefined;
}

async function beginPayment({ api, user, priceId, currentPaymentMethodId }: OneTimePurchase) {
  if (!user.patient_profile.stripe_customer_id) await createOrUpdateStripeCustomer(api, { idempotencyKey: randomId() });
  const body = { idempotency_key: randomId(), price_id: priceId, payment_method: currentPaymentMethodId };
  const payment = { body, firstSentAt: Date.now(), isPaid: false };
  return { payment, clientSecret: await createPaymentIntent(api, body) };
}

async function pay(purchase: OneTimePurchase): Promise<void> {
  const { user, currentPaymentMethodId } = purchase;
  const { payment, clientSecret } = (await resumePayment(purchase)) ?? (await beginPayment(purchase));
  if (clientSecret) {
    const cardId = currentPaymentMethodId ?? (await clientCreatePaymentMethod(await clientCreateToken()));
    const remembered = await updateConsultationPayment(user.id, held => held ?? payment);
    // Another tab has begun to pay in the meantime: continue its payment.
    if (remembered?.body.idempotency_key !== payment.body.idempotency_key) return pay(purchase);
    await clientConfirmPayment(clientSecret, cardId);
  }
  await updateConsultationPayment(user.id, held => held && { ...held, isPaid: true });
}

/** Buys something once, without a subscription. */
export function useOneTimePayment() {
  const { mutateAsync: confirmPayment } = useMutation({
    mutationFn: pay,
    onSettled: (_nothing, _error, _purchase, _held, { client }) => client.invalidateQueries({ queryKey: [ConsultationPaymentQueryKey] }),
  });
  return { confirmPayment };
}
