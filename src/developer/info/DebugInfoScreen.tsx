import { useFeatureFlags } from '@/core/config/featureFlags';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';
import { setStorageValue } from '@/core/storage/storage';
import { useUser } from '@/core/user/useUser';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { blue } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { useGroup } from '@/groups/queries';
import { updates } from '@/platform/updates';

import { AppVersion } from '../parts/AppVersion';
import { CopiedLine, copyHint } from '../parts/CopiedLine';
import { DebugExplanation } from '../parts/DebugExplanation';
import { DebugSection } from '../parts/DebugSection';
import { DeveloperTools } from '../parts/DeveloperTools';
import { OptimizelyExperiments } from '../parts/OptimizelyExperiments';
import { useAttempt } from '../parts/useAttempt';
import { triggerReferralCreation } from '../patients/testSupport';
import { useDebugTimeTravel } from '../today/useDebugTimeTravel';
import { DebugButton } from './DebugButton';
import { ModalsSection } from './ModalsSection';
import { ModalStorageSection } from './ModalStorageSection';
import { SelfcareSection } from './SelfcareSection';
import { TreatmentSection } from './TreatmentSection';

/** The developers' page in the settings: what the app knows, and ways to bring the patient into any state. */
export default function DebugInfoScreen() {
  return (
    <ScreenLayout style={{ backgroundColor: blue._10 }}>
      <TimeTravelSection />
      <DeveloperTools />
      <UserSection />
      <AuthSection />
      <SelfcareSection />
      <TreatmentSection />
      <DeviceSection />
      <FlagsSection />
      <GroupsSection />
      <ModalStorageSection />
      <DebugSection>
        <OptimizelyExperiments />
      </DebugSection>
      <ModalsSection />
      <ReferralSection />
    </ScreenLayout>
  );
}

function TimeTravelSection() {
  const isOn = useDebugTimeTravel();
  const { mutate: setOn } = useSetStorageValue('SHOW_TIME_TRAVEL');
  return (
    <DebugSection title="Time travel">
      <StandardToggleButton translatedLabel="Show time travel" selected={isOn} onSelectChanged={() => setOn(!isOn)} />
    </DebugSection>
  );
}

function UserSection() {
  const { id, email, covered, free_trial, patient_profile: profile } = useUser();
  return (
    <DebugSection title="User info">
      <CopiedLine label="Email:" value={email} />
      <CopiedLine label="PatientId:" value={id} />
      <CopiedLine label="TherapistId:" value={profile.therapist_id} />
      <CopiedLine label="Zip code:" value={profile.zip_code ?? 'null'} copied={profile.zip_code || 'null'} />
      <Body>{`Covered: ${Boolean(covered)}`}</Body>
      <Body>{`Free trial: ${Boolean(free_trial)}`}</Body>
      <DebugExplanation title={copyHint} />
    </DebugSection>
  );
}

function AuthSection() {
  const attempt = useAttempt();
  const { data: isFast = false } = useGetStorageValue('FAST_ID_TOKEN_EXPIRY');

  async function toggle() {
    await setStorageValue('FAST_ID_TOKEN_EXPIRY', !isFast);
    await updates.restart();
  }

  return (
    <DebugSection title="Auth">
      <StandardToggleButton translatedLabel="Fast token expiry (restart)" selected={isFast} onSelectChanged={() => void attempt(toggle)} />
    </DebugSection>
  );
}

function DeviceSection() {
  const { appInfoHeaders } = useAppConfig();
  return (
    <DebugSection title="Device info">
      <Body>{`Name: ${appInfoHeaders['kv-app-name']}`}</Body>
      <Body>{`Build: ${appInfoHeaders['kv-app-build-number']}`}</Body>
      <Body>{`Version: ${appInfoHeaders['kv-app-version']}`}</Body>
      <Body>{`HCP Label: ${appInfoHeaders['kv-app-hcp-label']}`}</Body>
      <DebugExplanation title="The device info for the device which the app is currently running on" />
      <AppVersion />
    </DebugSection>
  );
}

function FlagsSection() {
  const { featureFlagKeys, getFeatureFlag } = useFeatureFlags();
  return (
    <DebugSection title="Current feature flags">
      {featureFlagKeys.map(([flag]) => (
        <Body key={flag}>{`${flag}: ${JSON.stringify(getFeatureFlag(flag))}`}</Body>
      ))}
    </DebugSection>
  );
}

function GroupsSection() {
  const { groups } = useUser();
  const id = useGroup().data?.groupId;
  return (
    <DebugSection title="Groups info">
      <CopiedLine label="Group id:" value={id ?? 'No id present'} copied={String(id ?? 'No group id')} />
      <Body>{`Groups eligibility: ${groups?.eligibility?.eligible === true}`}</Body>
      <DebugExplanation title="The group id, can be copied by pressing the id above" />
    </DebugSection>
  );
}

function ReferralSection() {
  const { api } = useApi();
  const attempt = useAttempt();
  const { id } = useUser();
  return (
    <DebugSection title="Async Referral's">
      <DebugButton
        title="Trigger Referral Creation"
        description="Use this to quickly complete the referral activity"
        onPress={() => void attempt(() => triggerReferralCreation(api, id))}
      />
    </DebugSection>
  );
}
