import { randomId } from '@/platform/randomId';

import type { Api } from '../server/api';
import { clientCreatePaymentMethod, clientCreateToken } from './cardSteps';
import { attachPaymentMethodToCustomer, createOrUpdateStripeCustomer } from './customer';

/** Saves the card in the mounted card field, which pays from now on. Returns its id. */
export async function saveCreditCardInfo(api: Api): Promise<string> {
  const paymentMethodId = await clientCreatePaymentMethod(await clientCreateToken());
  await attachPaymentMethodToCustomer(api, paymentMethodId);
  await createOrUpdateStripeCustomer(api, { paymentMethodId, idempotencyKey: randomId() });
  return paymentMethodId;
}
