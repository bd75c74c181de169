import { useAppActions } from '@/core/root/contexts';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { useUser } from '@/core/user/useUser';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { showAlert } from '@/platform/alert';

import { DebugSection } from '../parts/DebugSection';
import { useAttempt } from '../parts/useAttempt';
import { completeCurrentWeek, dischargeToPreSelfcare, dischargeToSelfcare } from '../patients/testSupport';
import { ServerAction } from './ServerAction';
import { deleteSelfcareSubscription, getFirstSelfcareSubscription } from './subscription';

/** Moves the patient into self-care and out of it. */
export function SelfcareSection() {
  const { api } = useApi();
  const attempt = useAttempt();
  const { refreshUser, updateUserProperties } = useAppActions();
  const { refreshSubscriptions } = useSelfCareContext();
  const { data: week } = useCurrentProtocolWeek();
  const { id, state, patient_profile: profile } = useUser();

  async function discharge(move: (api: Api, patientId: number) => Promise<unknown>, done: string) {
    if (!week) showAlert('Missing current week');
    if (week?.week_number === 0) await completeCurrentWeek(api);
    await move(api, id);
    await refreshUser(api);
    showAlert(done);
  }

  async function cancelSelfcareForUser() {
    if (profile.stripe_subscription_status !== 'active') return showAlert('User has to be in an active selfcare state');
    const subscription = await getFirstSelfcareSubscription(api);
    if (!subscription) return showAlert('User is missing subscription');
    await deleteSelfcareSubscription(api, subscription.id);
    await Promise.all([refreshUser(api), refreshSubscriptions()]);
  }

  const switchPtOnDemand = () =>
    updateUserProperties(api, id, { patient_profile: { pt_on_demand_enabled: !profile.pt_on_demand_enabled } });

  return (
    <DebugSection title="Selfcare">
      <Body>Current selfcare state: </Body>
      <BodyBold>{profile.stripe_subscription_status ?? 'Undefined'}</BodyBold>
      <Body>Users state: </Body>
      <BodyBold>{state || 'Undefined'}</BodyBold>
      <ServerAction
        title="Pre-Discharge"
        description="Schedules selfcare activation"
        act={() => discharge(dischargeToPreSelfcare, 'Selfcare scheduled!')}
      />
      <ServerAction
        title="Discharge"
        description="Discharges user to selfcare, displays payment activity in today feed, only works on SE"
        act={() => discharge(dischargeToSelfcare, 'Selfcare enabled!')}
      />
      <ServerAction title="Cancel selfcare for user" description="Puts user in a canceled state for selfcare" act={cancelSelfcareForUser} />
      <StandardCheckBox
        translatedLabel="PT on demand enabled"
        selected={profile.pt_on_demand_enabled}
        onSelectChanged={() => void attempt(switchPtOnDemand)}
      />
    </DebugSection>
  );
}
