import { useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { useCompleteActivity, useIsCompleting } from '@/core/activities/useCompleteActivity';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { timeout } from '@/core/timeout';
import { painLocationJoint } from '@/core/treatment/painLocationJoint';
import { useKeptState } from '@/core/useKeptState';
import { getUserPrimaryJoint, isUserSelfCare } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { PainScale } from '@/design-system/choices/PainScale';
import { Fade } from '@/design-system/content/Fade';
import { Locked } from '@/design-system/forms/Locked';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';

import { useHealthReport } from '../healthReportContext';
import { CommentBox } from './CommentBox';
import { ExpandedInputField } from './ExpandedInputField';

const type = 'weekly_health_report';

interface Entries {
  pain?: number;
  message: string;
}

/** How much the joint has hurt this week. A comment is written on a page of its own, which lies over this one. */
export function WeeklyHealthReportScreen() {
  const { activity, weekNumber, routeKey } = useHealthReport();
  const user = useUser();
  const translate = useTranslate();
  const completeActivity = useCompleteActivity(routeKey);
  const page = useRef<ScrollView>(null);
  const [entries, setEntries, forget] = useKeptState<Entries>(`weekly report ${activity.id}`, { message: '' });
  const { pain, message } = entries;
  const [isWriting, setIsWriting] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const isCompleting = useIsCompleting({ id: activity.id, type });
  const showLoading = isSaving || isCompleting;
  const joint = getUserPrimaryJoint(user);
  const question = joint && translate('TRANSLATION.HEALTH_ALLJOINTS_PAINSCORE', { painJoint: painLocationJoint(joint) });

  async function markComplete() {
    setIsSaving(true);
    const isSaved = await completeActivity({
      activity: { id: activity.id, type },
      body: { general_comment: message.trim(), specific_joint_pain: pain },
      save: send => Promise.all([timeout(500), send()]),
      tracking: { activity_id: activity.id, activity_type: ActivityTypeForLegacyTracking[type], week_number: weekNumber || null },
      analyticsScreenName: AnalyticScreens.WEEKLY_HEALTH.COMPLETED,
    });
    if (isSaved) forget();
    setTimeout(setIsSaving, 2000, false);
  }

  if (isWriting) {
    return (
      <ExpandedInputField
        {...{ message, markComplete, showLoading }}
        setMessage={text => setEntries({ ...entries, message: text })}
        onClose={() => setIsWriting(false)}
      />
    );
  }
  return (
    <SafeAreaView style={styles.page}>
      <ActivityTitleBar title={getActivityTitle(translate, activity)} />
      <KeyboardAwareScrollView
        ref={page}
        bounces={false}
        onContentSizeChange={() => page.current?.scrollToEnd({ animated: true })}
        contentContainerStyle={styles.content}
      >
        <ActivityTopIllustration activityType={type} />
        {joint && (
          <Locked when={showLoading} style={styles.questions}>
            <H4 aria-level={2} style={styles.heading}>
              {question}
            </H4>
            <View style={styles.scale}>
              <PainScale
                aria-label={question}
                testID="painScale-HEALTH_ALLJOINTS_PAINSCORE"
                minText="TRANSLATION.WEEKLY_HEALTH_PAGE.PAIN_LOCATION.MIN_TEXT"
                maxText="TRANSLATION.WEEKLY_HEALTH_PAGE.PAIN_LOCATION.MAX_TEXT"
                selected={pain}
                painValueSelected={level => setEntries({ ...entries, pain: level })}
              />
            </View>
            <Fade visible={pain !== undefined} duration={500} style={styles.rest}>
              {!isUserSelfCare(user) && <CommentBox message={message} onOpen={() => setIsWriting(true)} />}
              <CTAButton
                testID="save"
                translationKey="TRANSLATION.SAVE"
                loading={showLoading}
                disabled={Boolean(activity.completed_on)}
                onPress={markComplete}
              />
            </Fade>
          </Locked>
        )}
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, paddingBottom: SpacingScale.lg },
  questions: { ...readingColumn, gap: SpacingScale.xl, paddingHorizontal: SpacingScale.md },
  heading: { textAlign: 'center' },
  scale: { minHeight: 80 },
  rest: { gap: SpacingScale.lg },
});
