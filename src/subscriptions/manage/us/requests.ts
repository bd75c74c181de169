import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';
import { handleSubscriptionResponse } from '@/core/subscriptions/usPlan';

/** Lets a cancelled plan go on. */
export const activateSubscription = (api: Api, patientId: number, subscription_plan_id: number) =>
  api(path`patients/${patientId}/subscriptions/activate`, { method: 'PUT', body: { subscription_plan_id } }, handleSubscriptionResponse);

/** Cancels the plan. It can be used until it expires. */
export const deactivateSubscription = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/subscriptions/deactivate`, { method: 'PUT' }, handleSubscriptionResponse);
