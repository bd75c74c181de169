import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import {
  DateInputHealthQuestionData,
  DatePickerHealthQuestionData,
  FeetInchesInputHealthQuestionData,
  LinkedOptionsHealthQuestionData,
  MultipleAnswerHealthQuestionData,
  MultipleChoiceHealthQuestionData,
  NoHealthQuestionData,
  NotChronicHealthQuestionData,
  NotChronicScreenData,
  NumberInputHealthQuestionData,
  PainSelectionHealthQuestionData,
  RedFlagHealthQuestionData,
  RedFlagScreenData,
  SectionedHealthQuestionData,
  type HealthQuestionData,
} from '@/core/health-questions/questions';
import { timeout } from '@/core/timeout';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import { LinkedOptionsHealthQuestion } from './choices/LinkedOptionsHealthQuestion';
import { MultipleAnswerHealthQuestion } from './choices/MultipleAnswerHealthQuestion';
import { MultipleChoiceHealthQuestion } from './choices/MultipleChoiceHealthQuestion';
import { ScreeningHealthQuestion } from './choices/ScreeningHealthQuestion';
import { SectionedHealthQuestion } from './choices/SectionedHealthQuestion';
import { NoHealthQuestion } from './ends/NoHealthQuestion';
import { NotChronicScreen } from './ends/NotChronicScreen';
import { RedFlagScreen } from './ends/RedFlagScreen';
import { DateInputHealthQuestion } from './entries/DateInputHealthQuestion';
import { DatePickerHealthQuestion } from './entries/DatePickerHealthQuestion';
import { FeetInchesInputHealthQuestion } from './entries/FeetInchesInputHealthQuestion';
import { NumberInputHealthQuestion } from './entries/NumberInputHealthQuestion';
import { PainSelectionHealthQuestion } from './entries/PainSelectionHealthQuestion';
import type { QuestionViewProps } from './parts/questionView';

/** Milliseconds until the answers at the end of the page have opened and can be scrolled to. */
const opening = 200;

/** The page of a question or of an end, whichever kind it is. */
export function HealthQuestion({ data, onNext }: QuestionViewProps<HealthQuestionData>) {
  const { setScrollRef, scrollToEnd } = useScrollTracker();
  const showEnd = () => timeout(opening).then(scrollToEnd);

  return (
    <KeyboardAwareScrollView ref={setScrollRef} contentContainerStyle={styles.grow}>
      <View testID={`healthQuestion-${data.tag}`} style={styles.question}>
        {viewOf(data, onNext, showEnd)}
      </View>
    </KeyboardAwareScrollView>
  );
}

function viewOf(data: HealthQuestionData, onNext: () => Promise<void>, onFaqExpanded: () => void): ReactNode {
  if (data instanceof MultipleChoiceHealthQuestionData) return <MultipleChoiceHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof SectionedHealthQuestionData) {
    return <SectionedHealthQuestion data={data} onNext={onNext} onFaqExpanded={onFaqExpanded} />;
  }
  if (data instanceof RedFlagHealthQuestionData) return <ScreeningHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof NotChronicHealthQuestionData) return <ScreeningHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof MultipleAnswerHealthQuestionData) return <MultipleAnswerHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof LinkedOptionsHealthQuestionData) return <LinkedOptionsHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof PainSelectionHealthQuestionData) return <PainSelectionHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof NumberInputHealthQuestionData) return <NumberInputHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof FeetInchesInputHealthQuestionData) return <FeetInchesInputHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof DateInputHealthQuestionData) return <DateInputHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof DatePickerHealthQuestionData) return <DatePickerHealthQuestion data={data} onNext={onNext} />;
  if (data instanceof NoHealthQuestionData) return <NoHealthQuestion data={data} />;
  if (data instanceof RedFlagScreenData) return <RedFlagScreen data={data} />;
  if (data instanceof NotChronicScreenData) return <NotChronicScreen data={data} />;
  return null;
}

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  question: { ...readingColumn, flexGrow: 1, gap: SpacingScale.lg, padding: SpacingScale.md },
});
