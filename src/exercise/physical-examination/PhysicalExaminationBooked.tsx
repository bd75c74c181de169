import { ScrollView, StyleSheet, View } from 'react-native';

import { useUpdateStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { painLocationJoint } from '@/core/treatment/painLocationJoint';
import { getUserPrimaryJoint } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { QuietButton } from './QuietButton';
import { usePhysicalExaminationContext } from './physicalExaminationContext';

/** Asks those who have not been examined yet whether they will be. */
export function PhysicalExaminationBooked() {
  const { onClose } = usePhysicalExaminationContext();
  const joint = getUserPrimaryJoint(useUser());
  const { mutate } = useUpdateStorageValue('PHYSICAL_EXAMINATION_ACTIVITY_STATE');
  const { paddingBottom } = useScreenPadding();

  function booked() {
    analytics.track(AnalyticEvents.PHYSICAL_EXAMINATION.PHYSICAL_EXAMINATION_WAITING_FOR_APPOINTMENT_PRESSED);
    mutate(() => 'booked');
    onClose();
  }
  function notBooked() {
    analytics.track(AnalyticEvents.PHYSICAL_EXAMINATION.PHYSICAL_EXAMINATION_NOT_BOOKED_PRESSED);
    onClose();
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <View style={styles.texts}>
        <H5 role="heading" aria-level={2} translate="TRANSLATION.PHYSICAL_EXAMINATION.BOOKED_TITLE" />
        {joint && (
          <Body translate="TRANSLATION.PHYSICAL_EXAMINATION.BOOKED_BODY" translateParams={{ painJoint: painLocationJoint(joint) }} />
        )}
      </View>
      <StandardButton translate="TRANSLATION.PHYSICAL_EXAMINATION.BOOKED_CONFIRM" onPress={booked} />
      <QuietButton translate="TRANSLATION.PHYSICAL_EXAMINATION.BOOKED_DISMISS" onPress={notBooked} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, gap: SpacingScale.sm, paddingTop: SpacingScale.lg },
  texts: { ...readingColumn, flexGrow: 1, gap: SpacingScale.md, paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.md },
});
