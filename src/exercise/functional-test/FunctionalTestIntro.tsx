import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { FunctionalTestDetails } from '@/core/activities/activity';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { useTranslate } from '@/localisation/useTranslate';
import { HoldableScroll } from '@/platform/heldScroll';

import { VideoPlayer } from '../player/VideoPlayer';
import { useFullscreen } from '../useFullscreen';
import { useFunctionalTestContext, useRepetitions, type FunctionalTestStack } from './functionalTestContext';
import { TipCard } from './TipCard';

const firstText = ({ content }: FunctionalTestDetails, type: 'heading' | 'paragraph') =>
  content?.find(block => block.type === type)?.content;

/** Shows the movement and how to prepare for it. */
export function FunctionalTestIntro({ navigation }: NativeStackScreenProps<FunctionalTestStack, 'FunctionalTestIntro'>) {
  const { activity, weekNumber } = useFunctionalTestContext();
  const { functional_test: test } = activity;
  const translate = useTranslate();
  const padding = useScreenPadding();
  const { fullscreen, toggleFullscreen } = useFullscreen();

  useEffect(() => analytics.track(AnalyticEvents.FUNCTION_TEST.VIEWED), []);

  // A patient who was taken elsewhere while entering the count goes on there, without doing the test again.
  const [count, , forget] = useRepetitions(activity.id);
  const goOn = useEffectEvent(() => {
    if (count !== undefined) navigation.navigate('FunctionalTestFollowUp', { activity });
  });
  useEffect(() => goOn(), []);

  function start() {
    forget(); // the count of an earlier run
    analytics.track(AnalyticEvents.ACTIVITY.FUNCTIONAL_TEST_STARTED);
    navigation.navigate('FunctionalTestTimer', { activity });
  }

  return (
    <HoldableScroll>
      <ScrollView
        bounces={false}
        scrollEnabled={!fullscreen}
        style={fullscreen ? styles.dark : styles.page}
        contentContainerStyle={fullscreen ? styles.fill : [styles.content, padding]}
      >
        {fullscreen && <StatusBar hidden />}
        <VideoPlayer
          videoUrl={test.video_file_url}
          thumbnailUrl={test.video_thumbnail_file_url}
          fullscreen={fullscreen}
          toggleFullscreen={toggleFullscreen}
          videoId={activity.id}
          analyticsParams={{
            activity_id: activity.id,
            activity_type: ActivityTypeForLegacyTracking[activity.type],
            week_number: weekNumber ?? 0,
          }}
          style={fullscreen ? styles.fill : styles.film}
        />
        {!fullscreen && (
          <>
            <ActivityTitleBar title={getActivityTitle(translate, activity)} showBottomShadow={false} />
            <TipCard activity={activity} />
            <View style={styles.texts}>
              <H4>{firstText(test, 'heading')}</H4>
              <VerticalSpace size={SpacingScale.sm} />
              <Body>{firstText(test, 'paragraph')}</Body>
            </View>
            <CTAButton testID="startTimer" translationKey="TRANSLATION.FUNCTIONAL_TEST_PAGE.START" icon="timer" onPress={start} />
          </>
        )}
      </ScrollView>
    </HoldableScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  dark: { flex: 1, backgroundColor: Colors.black },
  fill: { flex: 1 },
  content: { ...readingColumn, flexGrow: 1 },
  film: { width: '100%', aspectRatio: 16 / 9 },
  texts: { flexGrow: 1, paddingHorizontal: SpacingScale.md, paddingBottom: SpacingScale.lg },
});
