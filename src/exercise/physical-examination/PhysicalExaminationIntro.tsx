import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useGetStorageValue, useUpdateStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn, widestPhone } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { QuietButton } from './QuietButton';
import { usePhysicalExaminationContext, type PhysicalExaminationStack } from './physicalExaminationContext';

const type = 'physical_examination';

/** Notes that the patient has seen this page, so that the next "Not yet" asks about an appointment. */
function useNoteSeen({ addListener }: NativeStackScreenProps<PhysicalExaminationStack, 'Intro'>['navigation']) {
  const { mutate } = useUpdateStorageValue('PHYSICAL_EXAMINATION_ACTIVITY_STATE');
  // Signing out takes the page away without this event: nothing may be stored after it.
  useEffect(() => addListener('beforeRemove', () => mutate(stored => stored ?? 'showed')), [addListener, mutate]);
}

/** Has the patient been examined? */
export function PhysicalExaminationIntro({ navigation }: NativeStackScreenProps<PhysicalExaminationStack, 'Intro'>) {
  const { activity, onClose, routeKey } = usePhysicalExaminationContext();
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { id } = useUser();
  const completeActivity = useCompleteActivity(routeKey);
  const { data: stored } = useGetStorageValue('PHYSICAL_EXAMINATION_ACTIVITY_STATE');
  const [busy, setBusy] = useState(false);
  const { paddingBottom } = useScreenPadding();
  const width = Math.min(useWindowDimensions().width, widestPhone) * 0.72;
  useNoteSeen(navigation);

  async function confirm() {
    analytics.track(AnalyticEvents.PHYSICAL_EXAMINATION.PHYSICAL_EXAMINATION_COMPLETE_BTN_PRESS);
    setBusy(true);
    const completed = await completeActivity({
      activity: { id: activity.id, type },
      save: async send => {
        await send();
        await refreshUser(api); // opens the messages, which wait for the examination
      },
      analyticsScreenName: AnalyticScreens.PHYSICAL_EXAMINATION.COMPLETED,
    });
    if (completed) analytics.identify(String(id), { specific_joint_examined: 'from activity' });
    setBusy(false);
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <ActivityTopIllustration activityType={type} width={width} height={width * 0.56} />
      <View style={styles.texts}>
        <H5 role="heading" aria-level={2} translate="TRANSLATION.ACTIVITY_TITLES.PHYSICAL_EXAMINATION" />
        <Body translate="TRANSLATION.PHYSICAL_EXAMINATION.BODY_EXTENDED" />
      </View>
      <StandardButton translate="TRANSLATION.PHYSICAL_EXAMINATION.CONFIRM" disabled={busy} loading={busy} onPress={confirm} />
      <QuietButton
        translate="TRANSLATION.PHYSICAL_EXAMINATION.DISMISS"
        onPress={() => (stored === 'showed' ? navigation.navigate('Booked') : onClose())}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, gap: SpacingScale.sm },
  texts: { ...readingColumn, flexGrow: 1, gap: SpacingScale.md, paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.md },
});
