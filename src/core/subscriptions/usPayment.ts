import { z } from 'zod';

import { clientConfirmSetupIntent } from '../payments/cardSteps';
import { readClientSecret } from '../payments/customer';
import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { fetchCurrentSubscription, type SubscriptionPlan } from './usPlan';

/** In dollars; 0 when nothing is to be paid. */
export const getSubscriptionUpcomingCostDecimal = (plan: SubscriptionPlan) => (plan.upcoming_subscription_plan?.cost_cents ?? 0) / 100;
export const getSubscriptionDiscountDecimal = (plan: SubscriptionPlan) => (plan.accumulated_discount_cents ?? 0) / 100;

/** The patient's plan, what it will cost, and what the patient has earned off that price, in dollars. */
export async function usPaymentGetSubscription(api: Api, patientId: number) {
  const subscription = await fetchCurrentSubscription(api, patientId);
  return {
    subscription,
    cost: subscription ? getSubscriptionUpcomingCostDecimal(subscription) : 0,
    discount: subscription ? getSubscriptionDiscountDecimal(subscription) : 0,
  };
}

export const createSetupIntent = (api: Api, patientId: number): Promise<string> =>
  api('setup_intent', { method: 'POST', body: { patient_id: patientId } }, readClientSecret);

export async function updatePaymentMethod(api: Api, patientId: number, paymentMethodId: string): Promise<void> {
  const address = path`patients/${patientId}/customer/update_payment_method`;
  const answer = schemaResponseHandler(z.object({ status: z.literal('success') }));
  await api(address, { method: 'POST', body: { payment_method_id: paymentMethodId } }, answer);
}

/** Makes the card in the mounted card field the one that pays the plan. */
export async function usPaymentSaveCreditCardInfo(api: Api, patientId: number): Promise<void> {
  const clientSecret = await createSetupIntent(api, patientId);
  await updatePaymentMethod(api, patientId, await clientConfirmSetupIntent(clientSecret));
}
