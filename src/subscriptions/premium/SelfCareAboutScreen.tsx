import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { isFeatureFlagEnabled } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';

import { useTreatmentSwitch } from '../switch/useTreatmentSwitch';
import { AboutPremium } from './parts/AboutPremium';
import type { PremiumStack } from './premiumStack';

const { ACTIVITY, SELFCARE_ACTIVATION } = AnalyticEvents;

/** Offers a plan: to a patient whose payer stops paying, or to one whose new treatment needs it. */
export function SelfCareAboutScreen({ route }: NativeStackScreenProps<PremiumStack, 'SelfCareAboutScreen'>) {
  const user = useUser();
  const { isActiveSelfcare } = useSelfCareContext();
  const weekNumber = useCurrentProtocolWeek().data?.week_number;
  const { goToChooseYourTreatmentScreen, goToPickPackageScreen, postResultsAndGoToChoosePremiumType, postResultsAndGoToPickPackage } =
    useTreatmentSwitch();

  useEffect(() => {
    if (weekNumber === undefined) return;
    analytics.track(ACTIVITY.VIEWED, { activity_type: SELFCARE_ACTIVATION.VIEWED, week_number: weekNumber });
  }, [weekNumber]);

  if (route.params?.isHeadsupActivity) {
    const maySwitch = isFeatureFlagEnabled(user, 'TREATMENT_SWITCHING_ENABLED');
    return (
      <AboutPremium
        title="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.TITLE_BEFORE_SWITCH"
        body="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.BODY_BEFORE_SWITCH"
        onPress={maySwitch ? goToChooseYourTreatmentScreen : () => goToPickPackageScreen('selfCare')}
      />
    );
  }
  return (
    <AboutPremium
      title="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.TITLE_AFTER_SWITCH"
      body="TRANSLATION.KV_PREMIUM.ACTIVITY.ABOUT.BODY_AFTER_SWITCH"
      onPress={isActiveSelfcare ? postResultsAndGoToChoosePremiumType : postResultsAndGoToPickPackage}
    />
  );
}
