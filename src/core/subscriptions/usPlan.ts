import { z } from 'zod';

import { AssertStatus, assertSuccess, parseJSON, schemaResponseHandler, StatusCode } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

/** A date without a time. Empty if the plan has none. */
const day = z
  .string()
  .nullish()
  .transform(date => date ?? '');

/** The plan of a US patient: a free trial, or paid by the month. */
const planSchema = z.object({
  /** "active", "inactive" once it is cancelled, or "deleted". */
  status: z.string().nullish(),
  is_free_trial: z.boolean().nullish(),
  started_on: day,
  expires_on: day,
  subscription_started: z.boolean().nullish(),
  subscription_plan: z.object({ id: z.number() }).nullish(),
  /** What is paid next; not every plan goes on. */
  upcoming_subscription_plan: z.object({ id: z.number(), cost_cents: z.number().nullish() }).nullish(),
  accumulated_discount_cents: z.number().nullish(),
});
export type SubscriptionPlan = z.infer<typeof planSchema>;

const customerSchema = z.object({
  has_card: z.boolean().nullish(),
  last_four: z.string().nullish(),
  provider: z.string().nullish(),
});
export type CustomerPayment = z.infer<typeof customerSchema>;

/** The plan to activate when a cancelled one is resumed. For a trial that is the plan which follows it, if there is one. */
export const planToResume = ({ is_free_trial, subscription_plan, upcoming_subscription_plan }: SubscriptionPlan) =>
  (is_free_trial && upcoming_subscription_plan) || subscription_plan;

/** The answer of every call that reads or changes a plan. */
export const handleSubscriptionResponse = schemaResponseHandler(planSchema);

/** The patient's US plan; null when there is none. */
export const fetchCurrentSubscription = (api: Api, patientId: number): Promise<SubscriptionPlan | null> =>
  api(path`patients/${patientId}/subscriptions/current`, { method: 'GET' }, async answer =>
    answer.status === StatusCode.NotFound ? null : parseJSON(answer, planSchema, assertSuccess),
  );

export const fetchRecommendedSubscriptionPlan = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/subscriptions/recommended_plan`, { method: 'GET' }, schemaResponseHandler(z.object({ id: z.number() })));

export const activateSubscriptionPlan = (api: Api, patientId: number, subscription_plan_id: number) =>
  api(path`patients/${patientId}/subscriptions/activate`, { method: 'PUT', body: { subscription_plan_id } }, AssertStatus.OK);

/** The card that pays the plan. Patients who never saved one may not be customers yet, which the service answers with 404. */
export const fetchCustomerPayment = (api: Api, patientId: number): Promise<CustomerPayment> =>
  api(path`patients/${patientId}/customer`, { method: 'GET' }, async answer =>
    answer.status === StatusCode.NotFound ? {} : parseJSON(answer, customerSchema, assertSuccess),
  );
