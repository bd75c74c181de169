import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { getUserPrimaryJoint } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { getActivitySubtitle, getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { HTML } from '@/design-system/content/HTML';
import { TextPresets } from '@/design-system/content/TextPresets';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Gradients } from '@/design-system/tokens/gradients';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';
import { HoldableScroll } from '@/platform/heldScroll';

import { useExerciseContext, type ExerciseStack } from './exerciseContext';
import { InstructionCard } from './parts/InstructionCard';
import { timerSeconds } from './parts/timedExercise';
import { VideoPlayer } from './player/VideoPlayer';
import { useExerciseCompletion, withoutRating } from './useExerciseCompletion';
import { useExerciseTimer } from './useExerciseTimer';
import { useFirstExerciseHelp } from './useFirstExerciseHelp';
import { useFullscreen } from './useFullscreen';

/** The exercise itself: its film, what to do and how often. */
export function ExerciseIntro({ navigation }: NativeStackScreenProps<ExerciseStack, 'ExerciseIntro'>) {
  const { activity, libraryItem, weekNumber, selfCareUser } = useExerciseContext();
  const { exercise } = activity;
  const user = useUser();
  const translate = useTranslate();
  const { bottom, top } = useSafeAreaInsets();
  const { fullscreen, toggleFullscreen } = useFullscreen();
  const { isTimerOn, timerTime, startTimer, endTimer } = useExerciseTimer(timerSeconds(exercise));
  const { busy, complete } = useExerciseCompletion();

  const canContinue = !fullscreen && !activity.completed_on && !libraryItem;
  useFirstExerciseHelp(canContinue && weekNumber === 1, () => navigation.push('HelpExerciseModal'));

  function onStartTimer() {
    analytics.track(AnalyticEvents.EXERCISE_TIMER.STARTED);
    startTimer();
  }
  function onEndTimer() {
    analytics.track(AnalyticEvents.EXERCISE_TIMER.RESET);
    endTimer();
  }

  function onNextClicked() {
    endTimer();
    if (getUserPrimaryJoint(user)?.location !== 'hand') return navigation.navigate('ExerciseFollowUp');
    return selfCareUser ? complete(withoutRating('')) : navigation.navigate('HandExerciseFollowUp');
  }

  return (
    <View style={[styles.page, fullscreen && styles.dark]}>
      {fullscreen ? <StatusBar hidden /> : <View style={{ height: top }} />}
      <HoldableScroll>
        <ScrollView
          bounces={false}
          scrollEnabled={!fullscreen}
          contentContainerStyle={fullscreen ? styles.fill : [readingColumn, { paddingBottom: 88 + bottom }]}
        >
          <VideoPlayer
            videoUrl={exercise.video_file_url}
            thumbnailUrl={exercise.video_thumbnail_file_url}
            captionUrl={exercise.caption_file_url || undefined}
            fullscreen={fullscreen}
            toggleFullscreen={toggleFullscreen}
            videoId={activity.id}
            analyticsParams={{ activity_id: activity.id, activity_type: activity.type, week_number: weekNumber ?? null }}
            style={fullscreen ? styles.fill : styles.film}
          />
          {!fullscreen && (
            <>
              <ActivityTitleBar
                title={getActivityTitle(translate, activity)}
                subtitle={getActivitySubtitle(translate, activity)}
                displayedFirstTime={exercise.displayed_first_time}
                premium={exercise.premium}
                showBottomShadow={false}
              />
              <InstructionCard
                activity={activity}
                isTimerOn={isTimerOn}
                timerTime={timerTime}
                onStartTimer={onStartTimer}
                onEndTimer={onEndTimer}
              />
              <View style={styles.about}>
                <H3 aria-level={2} translate="TRANSLATION.EXERCISE_PAGE.ABOUT" />
                {exercise.about !== '' && <HTML source={{ html: exercise.about }} baseStyle={TextPresets.B2} />}
              </View>
            </>
          )}
        </ScrollView>
      </HoldableScroll>
      {canContinue && (
        <>
          <LinearGradient colors={Gradients.whiteGradient} style={styles.fade} />
          <View style={[styles.button, { bottom: bottom + SpacingScale.md }]}>
            <StandardButton
              translate={selfCareUser ? 'TRANSLATION.EXERCISE_PAGE.MARK_AS_COMPLETE' : 'TRANSLATION.EXERCISE_PAGE.CONTINUE'}
              rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
              loading={busy || undefined}
              onPress={onNextClicked}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.black },
  fill: { flex: 1 },
  film: { width: '100%', aspectRatio: 16 / 9 },
  about: { padding: SpacingScale.md, gap: SpacingScale.sm },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 88, pointerEvents: 'none' },
  button: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
