import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { go } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { useNativeDriver } from '@/design-system/content/animationDriver';
import { TitleBar, titleBarHeight } from '@/design-system/guided/TitleBar';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { takeFocus } from '@/platform/focus';

import { useLessonContext, type LessonStack } from './lessonContext';
import { QuizQuestion } from './QuizQuestion';
import { showQuizTip } from './quizTip';
import { useLessonCompletion } from './useLessonCompletion';

/** The questions on a lesson, one after the other. The last right answer completes the lesson. */
export function QuizScreen({ navigation }: NativeStackScreenProps<LessonStack, 'Quiz'>) {
  const { questions } = useLessonContext().activity.text_lesson;
  const complete = useLessonCompletion();
  const { width } = useWindowDimensions();
  const { paddingTop, paddingBottom } = useScreenPadding();
  const page = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const [isLeaving, setIsLeaving] = useState(false);
  /** Once all questions are answered. */
  const [saving, setSaving] = useState<'underWay' | 'failed'>();
  /** How far each question has flown out: 0 to 1. */
  const [flights] = useState(() => questions.map(() => new Animated.Value(0)));

  // The end of the last flight completes the lesson: not for a patient who has left the quiz meanwhile.
  useEffect(() => () => flights.forEach(flight => flight.stopAnimation()), [flights]);

  function showNext() {
    page.current?.scrollTo({ y: 0, animated: true });
    setIsLeaving(false);
    if (index + 1 < questions.length) return setIndex(index + 1);
    void save();
  }

  async function save() {
    setSaving('underWay');
    if (!(await complete({ translateHeader: 'TRANSLATION.ERROR_MESSAGES.SUBMIT_ACTIVITY_ERROR' }))) setSaving('failed');
  }

  function onAnswerSelected(correct: boolean) {
    analytics.track(AnalyticEvents.QUIZ.QUESTION_ANSWERED, { correct, title: questions[index]?.title });
    const flight = flights[index];
    if (!correct || !flight) return;
    setIsLeaving(true);
    Animated.timing(flight, { toValue: 1, delay: 500, duration: 200, easing: Easing.inOut(Easing.ease), useNativeDriver }).start(
      ({ finished: arrived }) => {
        if (arrived) showNext();
      },
    );
  }

  function onTipRequested() {
    analytics.track(AnalyticEvents.QUIZ.TIP_REQUESTED);
    showQuizTip(navigation, questions[index]?.tip_description ?? '');
  }

  const flyingOut = (flight: Animated.Value | undefined) =>
    flight && {
      transform: [
        { translateX: flight.interpolate({ inputRange: [0, 1], outputRange: [0, -width] }) },
        { translateY: flight.interpolate({ inputRange: [0, 1], outputRange: [0, 100] }) },
        { rotate: flight.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-30deg'] }) },
      ],
    };
  const slidingIn = (flight: Animated.Value | undefined) =>
    flight && { transform: [{ translateX: flight.interpolate({ inputRange: [0, 1], outputRange: [width, 0] }) }] };

  return (
    <View style={styles.page}>
      <ScrollView ref={page} style={styles.fill} contentContainerStyle={{ paddingTop: paddingTop + titleBarHeight, paddingBottom }}>
        {saving === 'underWay' && <ActivityIndicator size="large" style={styles.progress} />}
        {saving === 'failed' && <LoadFailed onRetry={save} />}
        {!saving && (
          <>
            <Subtitle
              key={index}
              ref={index > 0 ? takeFocus : undefined} // the answer that had the focus is gone
              translate="TRANSLATION.QUIZ.QUESTION_INDEX"
              translateParams={{ index: index + 1, total: questions.length }}
              style={styles.progress}
            />
            <View style={styles.cards}>
              {questions.slice(index, index + 2).map((question, ahead) => (
                <Animated.View
                  key={index + ahead}
                  aria-hidden={ahead > 0}
                  // The next question is ready beforehand, but neither seen nor reached by keyboard.
                  style={ahead === 0 ? flyingOut(flights[index]) : [styles.next, !isLeaving && styles.waiting, slidingIn(flights[index])]}
                >
                  <QuizQuestion
                    question={question}
                    onAnswerSelected={onAnswerSelected}
                    onTipRequested={ahead === 0 ? onTipRequested : undefined}
                  />
                </Animated.View>
              ))}
            </View>
          </>
        )}
      </ScrollView>
      <TitleBar header="TRANSLATION.QUIZ.TITLE" back={() => navigation.goBack()} close={() => go(navigation, 'Home')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._5 },
  fill: { flex: 1 },
  progress: { marginVertical: SpacingScale.md, textAlign: 'center', alignSelf: 'center' },
  cards: { overflow: 'hidden', minHeight: 400 },
  next: { position: 'absolute', top: 0, left: 0, right: 0 },
  waiting: { display: 'none' },
});
