import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import covered from '@/assets/animations/covered.json';
import { go } from '@/core/navigation/go';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { VectorAnimation } from '@/platform/vectorAnimation';

/** The health plan pays: the treatment can begin. */
export function ConfirmationScreen() {
  const navigation = useNavigation();

  function begin() {
    analytics.track(AnalyticEvents.ACTIVITY.COMPLETED, {
      activity_type: ActivityTypeForLegacyTracking.subscription,
      coverage: 'Full',
    });
    go(navigation, 'Home');
  }

  return (
    <StickyFooterLayout
      footer={<StandardButton translate="TRANSLATION.COVERAGE_ACTIVITY.CONFIRMATION.CTA" onPress={begin} />}
      contentContainerStyle={styles.page}
    >
      <View style={styles.content}>
        <VectorAnimation source={covered} style={styles.animation} />
        <H2 aria-level={1} translate="TRANSLATION.COVERAGE_ACTIVITY.CONFIRMATION.TITLE_FULL_COVERAGE" style={styles.text} />
        <Body translate="TRANSLATION.COVERAGE_ACTIVITY.CONFIRMATION.BODY_BEGIN_JOURNEY" style={styles.text} />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center' },
  content: { ...readingColumn, flexGrow: 1, justifyContent: 'center', gap: SpacingScale.md },
  animation: { width: '100%', height: 225 },
  text: { textAlign: 'center' },
});
