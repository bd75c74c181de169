import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';

import { useCompleteActivity, useIsCompleting } from '@/core/activities/useCompleteActivity';
import { useGetStorageValue, useUpdateStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { ActivityIntroPage } from '@/design-system/activity-headers/ActivityIntroPage';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { widestPhone } from '@/design-system/tokens/widths';

import { QuietButton } from './QuietButton';
import { usePhysicalExaminationContext, type PhysicalExaminationStack } from './physicalExaminationContext';

const type = 'physical_examination';

/** Notes that the patient has seen this page, so that the next "Not yet" asks about an appointment. */
function useNoteSeen({ addListener }: NativeStackScreenProps<PhysicalExaminationStack, 'Intro'>['navigation']) {
  const { mutate } = useUpdateStorageValue('PHYSICAL_EXAMINATION_ACTIVITY_STATE');
  // Not on unmounting: signing out removes the page, too, and nothing may be stored after that.
  useEffect(() => addListener('beforeRemove', () => mutate(stored => stored ?? 'showed')), [addListener, mutate]);
}

/** Has the patient been examined? */
export function PhysicalExaminationIntro({ navigation }: NativeStackScreenProps<PhysicalExaminationStack, 'Intro'>) {
  const { activity, onClose, routeKey } = usePhysicalExaminationContext();
  const { id } = useUser();
  const completeActivity = useCompleteActivity(routeKey);
  const { data: stored } = useGetStorageValue('PHYSICAL_EXAMINATION_ACTIVITY_STATE');
  const busy = useIsCompleting({ id: activity.id, type });
  const width = Math.min(useWindowDimensions().width, widestPhone) * 0.72;
  useNoteSeen(navigation);

  async function confirm() {
    analytics.track(AnalyticEvents.PHYSICAL_EXAMINATION.PHYSICAL_EXAMINATION_COMPLETE_BTN_PRESS);
    const completed = await completeActivity({
      activity: { id: activity.id, type },
      analyticsScreenName: AnalyticScreens.PHYSICAL_EXAMINATION.COMPLETED,
    });
    if (completed) analytics.identify(String(id), { specific_joint_examined: 'from activity' });
  }

  return (
    <ActivityIntroPage
      activityType={type}
      pictureSize={{ width, height: width * 0.56 }}
      heading="TRANSLATION.ACTIVITY_TITLES.PHYSICAL_EXAMINATION"
      body="TRANSLATION.PHYSICAL_EXAMINATION.BODY_EXTENDED"
    >
      <StandardButton translate="TRANSLATION.PHYSICAL_EXAMINATION.CONFIRM" disabled={busy} loading={busy} onPress={confirm} />
      <QuietButton
        translate="TRANSLATION.PHYSICAL_EXAMINATION.DISMISS"
        onPress={() => (stored === 'showed' ? navigation.navigate('Booked') : onClose())}
      />
    </ActivityIntroPage>
  );
}
