import { useRef, useState } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { logCustomEvent } from '@/core/telemetry/customerEvents';
import { useKeptState } from '@/core/useKeptState';
import { getUserPrimaryJoint } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Locked } from '@/design-system/forms/Locked';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { H5 } from '@/design-system/typography/H5';
import type { TranslationKey } from '@/localisation/textKeys';

import { useExerciseContext } from '../exerciseContext';
import { useExerciseCompletion } from '../useExerciseCompletion';
import { FollowUpCard, FollowUpTitleBar } from './FollowUpCard';
import { FollowUpMessage } from './FollowUpMessage';
import { FollowUpSelections } from './FollowUpSelections';
import {
  adjustmentQuestion,
  bodyForCurrentConfiguration,
  nextLevelNeedsBand,
  showAdjustDifficulty,
  type Adjustment,
  type Difficulty,
} from './difficulty';

const difficulties = [
  ['easy', 'TRANSLATION.EXERCISE_DIFFICULTY.EASY'],
  ['medium', 'TRANSLATION.EXERCISE_DIFFICULTY.MEDIUM'],
  ['hard', 'TRANSLATION.EXERCISE_DIFFICULTY.HARD'],
] as const;
const easier = [
  ['yes', 'TRANSLATION.EXERCISE_PAGE.ADJUST_DIFFICULTY_HARD_YES'],
  ['no', 'TRANSLATION.EXERCISE_PAGE.ADJUST_DIFFICULTY_HARD_NO'],
] as const;
const tougher = [
  ['yes', 'TRANSLATION.EXERCISE_PAGE.ADJUST_DIFFICULTY_EASY_YES'],
  ['no', 'TRANSLATION.EXERCISE_PAGE.ADJUST_DIFFICULTY_EASY_NO'],
] as const;

const optionsOf = <Selection extends string>(labels: readonly (readonly [Selection, TranslationKey])[], chosen: Selection | undefined) =>
  labels.map(([selection, label]) => ({ selection, label, selected: selection === chosen }));

interface Entries {
  difficulty?: Difficulty;
  adjustment?: Adjustment | undefined;
  message: string;
}

/** How the exercise went, whether its level still fits, and what the physiotherapist should know. */
export function ExerciseFollowUp() {
  const { activity, selfCareUser, weekNumber } = useExerciseContext();
  const { exercise } = activity;
  const user = useUser();
  const { busy, complete } = useExerciseCompletion();
  const page = useRef<ScrollView>(null);
  const [entries, setEntries, forget] = useKeptState<Entries>(`exercise ${activity.id}`, { message: '' });
  const { difficulty, adjustment, message } = entries;
  const [isWriting, setIsWriting] = useState(false);

  const advice = difficulty && bodyForCurrentConfiguration(difficulty, exercise);
  const isAsked = showAdjustDifficulty(difficulty, exercise);
  const formIsComplete = difficulty !== undefined && (!isAsked || adjustment !== undefined);
  const difficultyOptions = optionsOf(difficulties, difficulty);
  const adjustmentOptions = optionsOf(difficulty === 'hard' ? easier : tougher, adjustment);

  const enter = (changes: Partial<Entries>) => setEntries({ ...entries, ...changes });

  /** The next level of these exercises needs a band that the patient may have to buy. */
  function reportBand() {
    const joint = getUserPrimaryJoint(user)?.location;
    if (difficulty !== 'easy' || adjustment !== 'yes' || !nextLevelNeedsBand(exercise)) return;
    if (joint !== 'knee' && joint !== 'hip') return;
    const week_number = weekNumber ?? 'is_undefined';
    analytics.track(AnalyticEvents.EXERCISE_ACTIVITY.PATIENT_USING_RESISTANCE_BAND, { joint, week_number });
    logCustomEvent('resistanceBandNeeded');
  }

  async function markComplete() {
    const wanted = difficulty && adjustment === 'yes' ? difficulty : 'medium';
    if (await complete({ comment: message, exercise: { difficulty: wanted, level: exercise.level } }, reportBand)) forget();
  }

  function scrollToBottom() {
    if (!isWriting) page.current?.scrollToEnd({ animated: true });
  }

  return (
    <SafeAreaView style={styles.page}>
      <FollowUpTitleBar />
      <KeyboardAwareScrollView ref={page} bounces={false} onContentSizeChange={scrollToBottom} contentContainerStyle={styles.content}>
        <Locked when={busy}>
          <FollowUpCard>
            <H3 aria-level={2} translate="TRANSLATION.EXERCISE_PAGE.SELECTION" style={styles.heading} />
            <FollowUpSelections
              question="TRANSLATION.EXERCISE_PAGE.SELECTION"
              options={difficultyOptions}
              selected={difficultyOptions.find(({ selected }) => selected)}
              onSelected={({ selection }) => enter({ difficulty: selection, adjustment: undefined })}
            />
            {advice && <Body translate={advice} style={styles.advice} />}
            {difficulty && isAsked && (
              <>
                <H5 aria-level={2} testID="adjustDifficulty" translate={adjustmentQuestion(difficulty, exercise)} style={styles.question} />
                <FollowUpSelections
                  question={adjustmentQuestion(difficulty, exercise)}
                  options={adjustmentOptions}
                  selected={adjustmentOptions.find(({ selected }) => selected)}
                  onSelected={({ selection }) => enter({ adjustment: selection })}
                />
              </>
            )}
            {!selfCareUser && formIsComplete && (
              <FollowUpMessage text={message} onTextChange={text => enter({ message: text })} onTextFocus={setIsWriting} />
            )}
          </FollowUpCard>
        </Locked>
        {formIsComplete && (
          <>
            <VerticalSpace size={SpacingScale.lg} />
            <StandardButton translate="TRANSLATION.EXERCISE_PAGE.MARK_AS_COMPLETE" loading={busy} onPress={markComplete} />
          </>
        )}
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, paddingBottom: SpacingScale.xl },
  heading: { textAlign: 'center', marginBottom: SpacingScale.md2 },
  advice: { textAlign: 'center', marginTop: SpacingScale.md2 },
  question: { textAlign: 'center', marginTop: 30, marginBottom: 20 },
});
