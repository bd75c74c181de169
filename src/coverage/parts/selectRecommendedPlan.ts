import { selectSubscription } from '@/core/onboarding/requests';
import type { Api } from '@/core/server/api';
import { fetchRecommendedSubscriptionPlan } from '@/core/subscriptions/usPlan';

/** For a patient who has no plan yet; gives its id. */
export async function selectRecommendedPlan(api: Api, patientId: number): Promise<number> {
  const { id } = await fetchRecommendedSubscriptionPlan(api, patientId);
  await selectSubscription(api, patientId, id);
  return id;
}
