import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';

import { useHealthReport } from '../healthReportContext';

interface ReportIntroProps {
  testID: string;
  /** What the answers are for. */
  children: ReactNode;
  onStart: () => void;
}

/** Tells why a long report is asked for and how long it takes. */
export function ReportIntro({ testID, children, onStart }: ReportIntroProps) {
  const { activity } = useHealthReport();
  const translate = useTranslate();

  return (
    <SafeAreaView style={styles.page}>
      <ActivityTitleBar title={getActivityTitle(translate, activity)} />
      <ScrollView contentContainerStyle={styles.content}>
        <ActivityTopIllustration activityType={activity.type} />
        <View testID={testID} style={styles.texts}>
          <H4 aria-level={2} translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.HEADER" />
          {children}
          <Body translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.ABOUT.BODY3" />
        </View>
        <StandardButton
          testID="followUpHealthStartButton"
          translate="TRANSLATION.START"
          rightIcon={<Glyph name="arrowRight" size={20} color={Colors.white} />}
          disabled={Boolean(activity.completed_on)}
          onPress={onStart}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingBottom: SpacingScale.lg },
  texts: { ...readingColumn, flexGrow: 1, gap: SpacingScale.md, padding: SpacingScale.md },
});
