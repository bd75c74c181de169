import { useNavigation } from '@react-navigation/native';

import { getUSHealthPlanProviderById, updatePrimaryInsurance } from '@/core/insurance/insurers';
import { assignTherapist } from '@/core/onboarding/requests';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { activateSubscriptionPlan } from '@/core/subscriptions/usPlan';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { getNextRoute } from '@/onboarding/queries';
import type { OnboardingNavigation } from '@/onboarding/routes';

import { selectRecommendedPlan } from '../parts/selectRecommendedPlan';

/** Used in place of an insurer's id for patients without insurance. */
export const noHealthPlan = 'no_health_plan';

/**
 * Records who pays, assigns a physiotherapist, and goes on with the onboarding. It stops at the first call that fails. The next try
 * repeats all calls, which the server allows.
 */
export function useSelectPrimaryInsurance() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api } = useApi();
  const appConfig = useAppConfig();
  const user = useUser();
  const { id } = user;

  async function selectCovering(insurerId: number) {
    await updatePrimaryInsurance(api, id, insurerId);
    const insurer = await getUSHealthPlanProviderById(api, insurerId);
    await assignTherapist(api, id);
    return insurer;
  }

  /** The patient pays, so a plan is chosen. It begins with a free trial, but not for members of Medicare. */
  async function selectPaidPlan(insurerId: number | typeof noHealthPlan, medicare: boolean) {
    const planId = await selectRecommendedPlan(api, id);
    await assignTherapist(api, id);
    if (insurerId === noHealthPlan) return undefined;
    const insurer = await getUSHealthPlanProviderById(api, insurerId);
    await updatePrimaryInsurance(api, id, insurerId);
    if (!medicare) await activateSubscriptionPlan(api, id, planId);
    analytics.track(AnalyticEvents.TRIAL.UNIVERSAL_COVERAGE_CONFIRMED, { label: insurer.name });
    return insurer;
  }

  return async function selectPrimaryInsurance(insurerId: number | typeof noHealthPlan, supported: boolean, medicare: boolean) {
    const isCovered = supported && insurerId !== noHealthPlan;
    const insurer = isCovered ? await selectCovering(insurerId) : await selectPaidPlan(insurerId, medicare);
    const name = insurer?.name ?? noHealthPlan;
    analytics.track(AnalyticEvents.SCREENING.PRIMARY_HEALTH_PLAN_SELECTED, { label: name });
    analytics.identify(String(id), { primaryHealthPlan: name, ...(insurer && { insuranceCompany: { ...insurer, supported } }) });
    navigation.push(getNextRoute(appConfig, user));
  };
}
