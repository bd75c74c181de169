import { z } from 'zod';

import { translate } from '@/localisation/translate';
import { device } from '@/platform/device';

import { AssertStatus, assertSuccess, parseJSON, schemaResponseHandler, StatusCode } from '../server/answers';
import type { Api } from '../server/api';
import { CreatePaymentMethodError } from './cardErrors';
import { StripeBadRequestError } from './stripeBadRequest';

/** Hands a new card over to the patient's account at the payment provider, which asks the card's bank first. */
export const attachPaymentMethodToCustomer = (api: Api, id: string) =>
  api('stripe/payment_methods/attach', { method: 'POST', body: { id } }, answer => {
    const message = translate('TRANSLATION.SELFCARE.STRIPE_AUTH_ERROR');
    if (answer.status === StatusCode.PaymentRequired) throw new CreatePaymentMethodError({ code: 'card_declined', message });
    AssertStatus.OK(answer);
  });

/** Gives the patient an account at the payment provider. With a card, that card pays from now on. */
export function createOrUpdateStripeCustomer(
  api: Api,
  { idempotencyKey, paymentMethodId }: { idempotencyKey: string; paymentMethodId?: string },
) {
  const card = paymentMethodId && {
    invoice_settings: { default_payment_method: paymentMethodId },
    metadata: { customers_app_version: `${device.version} - ${device.buildNumber}` },
  };
  return api('stripe/customer', { method: 'POST', body: { idempotency_key: idempotencyKey, ...card } }, AssertStatus.OK);
}

/** Reads the secret that the card provider needs to take a payment, or to save a card. */
export const readClientSecret = schemaResponseHandler(
  z.object({ client_secret: z.string() }).transform(({ client_secret }) => client_secret),
);

/** Returns the secret for saving a card without paying anything. */
export const createSelfcareSetupIntent = (api: Api, idempotencyKey: string): Promise<string> =>
  api('stripe/setup_intents', { method: 'POST', body: { idempotency_key: idempotencyKey } }, readClientSecret);

const cardPaymentMethodSchema = z.object({
  id: z.string(),
  card: z.object({ brand: z.string(), exp_month: z.number(), exp_year: z.number(), last4: z.string() }).optional(),
});
const paymentMethodsSchema = z.object({ data: z.array(cardPaymentMethodSchema) });

export type CardPaymentMethod = z.infer<typeof cardPaymentMethodSchema>;
/** A payment method without the details of a card does not count as one. */
export type SavedCard = Required<CardPaymentMethod>;

/** The patient's saved card, if there is one. */
export const getSelfcarePaymentMethods = (api: Api): Promise<SavedCard | null> =>
  api('stripe/payment_methods', { method: 'GET', query: { type: 'card' } }, async answer => {
    if (answer.status === StatusCode.BadRequest) throw new StripeBadRequestError();
    const { data } = await parseJSON(answer, paymentMethodsSchema, assertSuccess);
    const [first] = data;
    return first?.card ? { id: first.id, card: first.card } : null;
  });
