import dayjs from 'dayjs';

import type { Api } from '../server/api';
import { fetchCurrentSubscription, fetchCustomerPayment } from './usPlan';

export enum TrialStatusType {
  ACTIVE,
  EXPIRED,
  /** A card is saved: the plan goes on by itself. */
  DISABLED,
  NONE,
}

export const TrialQueryKey = 'trial';

/** Where a US patient stands between free trial and paid plan; null without a plan. */
export async function getTrial(api: Api, patientId: number) {
  const [plan, { last_four }] = await Promise.all([fetchCurrentSubscription(api, patientId), fetchCustomerPayment(api, patientId)]);
  if (!plan) return null;

  // A bare date begins at midnight where the patient is.
  const isExpired = dayjs().isAfter(dayjs(plan.expires_on)) || !plan.is_free_trial;
  const isPaymentRegistered = Boolean(last_four);
  const running = isPaymentRegistered ? TrialStatusType.DISABLED : TrialStatusType.ACTIVE;
  return {
    trialStatus: isExpired ? TrialStatusType.EXPIRED : running,
    subscriptionStatus: plan.status,
    startedOn: plan.started_on,
    expiresOn: plan.expires_on,
    isExpired,
    isPaymentRegistered,
    isFreeTrial: plan.is_free_trial,
  };
}
