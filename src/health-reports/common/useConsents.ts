import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { getUserPrimaryJoint } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { ResearchConsentState } from '@/core/user/user';

import { useHealthReport } from '../healthReportContext';
import { consentData } from './consentData';

/** What a report asks the patient to agree to, and the boxes ticked so far. */
export function useConsents() {
  const user = useUser();
  const { api } = useApi();
  const { market } = useAppConfig();
  const { updateUserProperties } = useAppActions();
  const { activity, weekNumber } = useHealthReport();
  const [boaConsent, setBoaConsent, forgetBoa] = useKeptState(`register consent ${activity.id}`, false);
  const [givesResearchConsent, setGivesResearchConsent, forgetResearch] = useKeptState(`research consent ${activity.id}`, false);
  const data = consentData(getUserPrimaryJoint(user), user, market);
  const { showBoa, showConsent, showResearch } = data;

  async function save() {
    if (!showConsent) return;
    const research = givesResearchConsent ? ResearchConsentState.YES : ResearchConsentState.MAYBE_LATER;
    await updateUserProperties(api, user.id, {
      patient_profile: { ...(showResearch && { research_consent_state: research }), ...(showBoa && { boa_consent: boaConsent }) },
    });
    analytics.track(AnalyticEvents.RESEARCH_CONSENT.ANSWERED, {
      ...(showResearch && { KV_research: research }),
      ...(showBoa && { BOA: boaConsent ? 'yes' : 'no' }),
      week_number: weekNumber,
    });
  }

  function forget() {
    forgetBoa();
    forgetResearch();
  }

  return { data, boaConsent, setBoaConsent, givesResearchConsent, setGivesResearchConsent, save, forget };
}
export type Consents = ReturnType<typeof useConsents>;
