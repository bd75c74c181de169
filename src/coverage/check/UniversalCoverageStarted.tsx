import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useActivityActions } from '@/core/activities/activityActions';
import { completeActivityHelper } from '@/core/activities/useCompleteActivity';
import { getUSHealthPlanProviderById, updatePrimaryInsurance } from '@/core/insurance/insurers';
import { go } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { activateSubscriptionPlan, fetchCurrentSubscription } from '@/core/subscriptions/usPlan';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { updates } from '@/platform/updates';

import { TrialCelebration } from '../parts/TrialCelebration';
import type { CoverageStack } from './coverageStack';
import { selectRecommendedPlan } from '../parts/selectRecommendedPlan';

/** The patient has accepted the free trial, which now begins. */
export function UniversalCoverageStarted({ navigation, route }: NativeStackScreenProps<CoverageStack, 'UniversalCoverageStarted'>) {
  const { activity, insurance, freeTrialDays } = route.params;
  const { api } = useApi();
  const { id } = useUser();
  const { reloadToday } = useActivityActions();
  useEffect(() => analytics.track(AnalyticEvents.TRIAL.TRIAL_OFFERED, { label: 'UniversalCoverage' }), []);

  async function startUniversalCoverage() {
    const current = await fetchCurrentSubscription(api, id);
    const planId = current?.subscription_plan?.id ?? (await selectRecommendedPlan(api, id));
    const primaryInsurance = await getUSHealthPlanProviderById(api, insurance.id);
    await updatePrimaryInsurance(api, id, insurance.id);
    if (!insurance.medicare) await activateSubscriptionPlan(api, id, planId);
    if (activity) await completeActivityHelper(api, id, { id: activity.id, type: 'subscription' });
    analytics.identify(String(id), { primaryInsurance });
    analytics.track(AnalyticEvents.TRIAL.UNIVERSAL_COVERAGE_CONFIRMED, { label: insurance.name });
    if (!activity) return updates.restart();
    void reloadToday(activity);
    go(navigation, 'Home');
  }

  return <TrialCelebration freeTrialDays={freeTrialDays} onEnd={startUniversalCoverage} />;
}
