import { completeActivityHelper } from '@/core/activities/useCompleteActivity';
import { useActivityActions } from '@/core/activities/activityActions';
import type { Activity } from '@/core/activities/activity';
import { updateUSInsuranceData, type CoverageResult } from '@/core/insurance/insurance';
import { verifyUSHealthPlan } from '@/core/insurance/insurers';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';

import type { CoverageEntry, CoverageStack, ErrorText } from './coverageStack';

const events = AnalyticEvents.COVERAGE;
/** What the analytics learn where no plan or reason can be named. */
const NOT_APPLICABLE = 'N/A';

const errorTexts: Partial<Record<string, ErrorText>> = {
  incorrect_patient_details: 'TRANSLATION.COVERAGE_ACTIVITY.ERROR.INCORRECT_PATIENT_DETAILS',
  member_is_inactive: 'TRANSLATION.COVERAGE_ACTIVITY.ERROR.INACTIVE_MEMBER',
};

type Page = { [N in keyof CoverageStack]: [name: N, params: CoverageStack[N]] }[keyof CoverageStack];

/** Asks the service, and then the insurer, whether the patient's health plan pays. Returns the page that shows the result. */
export function useCoverageCheck(activity?: Activity) {
  const { api } = useApi();
  const user = useUser();
  const { refreshUser } = useAppActions();
  const { reloadToday } = useActivityActions();
  const identify = (traits: Record<string, unknown>) => analytics.identify(String(user.id), traits);

  async function onCovered({ copay_consent, name }: CoverageEntry['healthPlan']): Promise<Page> {
    identify({ healthPlan: name, coverageType: copay_consent ? 'PARTIAL' : 'FULL' });
    if (copay_consent) analytics.track(events.COPAY_SKIPPED);
    analytics.track(events.COMPLETED, { label: copay_consent ? 'Partial' : 'Full' });
    if (activity) {
      await completeActivityHelper(api, user.id, { id: activity.id, type: 'subscription' });
      void reloadToday(activity);
    }
    return ['Confirmation', undefined];
  }

  function onError(code: string): Page {
    analytics.track(events.ERROR, { label: code });
    identify({ healthPlan: NOT_APPLICABLE, unsupportedReason: code });
    return ['CoverageError', { translate: errorTexts[code] ?? 'TRANSLATION.COVERAGE_ACTIVITY.ERROR.UNABLE_TO_RESPOND' }];
  }

  function onNotCovered(result: Exclude<CoverageResult, { error: string }>, { name }: CoverageEntry['healthPlan'], second?: string): Page {
    const isSupported = result.supported.primary;
    if (isSupported) {
      analytics.track(events.INELIGIBLE);
      identify({ healthPlan: name });
    } else {
      analytics.track(events.UNSUPPORTED, { healthPlan: name });
      identify({ healthPlan: NOT_APPLICABLE, unsupportedReason: NOT_APPLICABLE });
    }
    if (result.eligibility.secondary) {
      analytics.track(events.SECONDARY_ELIGIBLE);
      if (second) identify({ secondaryHealthPlan: second });
    }
    return ['TrialIntro', { activity, healthPlan: { state: isSupported ? 'INCORRECT_GROUPER' : 'NOT_SUPPORTED', name } }];
  }

  return async (primary: CoverageEntry, secondary?: CoverageEntry): Promise<Page> => {
    const { healthPlan } = primary;
    const { supported, free_trial_days: freeTrialDays } = await verifyUSHealthPlan({ api, patientId: user.id, payerId: healthPlan.id });
    if (!supported) {
      return healthPlan.medicare || freeTrialDays < 1
        ? ['TrialAddCard', { activity, hideOffer: true }]
        : ['ConfirmUniversalCoverage', { activity, insurance: healthPlan, freeTrialDays }];
    }

    const result = await updateUSInsuranceData(api, user, membership(primary), secondary && membership(secondary));
    await refreshUser(api).catch((error: unknown) => reportError(error, 'warn')); // the result counts without it
    if (result.error !== undefined) return onError(result.error);
    return result.eligibility.primary ? onCovered(healthPlan) : onNotCovered(result, healthPlan, secondary?.healthPlan.name);
  };
}

const membership = ({ healthPlan, memberId }: CoverageEntry) => ({ insurance_company_id: healthPlan.id, member_id: memberId });
