import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LessonQuestion } from '@/core/activities/activity';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { HTML } from '@/design-system/content/HTML';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { TextPresets } from '@/design-system/content/TextPresets';
import { blue, Colors, green, red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';

import { AnswerIcon } from './AnswerIcon';
import { TipButton } from './TipButton';

enum AnswerState {
  UNANSWERED,
  ANSWERED_CORRECTLY,
  ANSWERED_INCORRECTLY,
}

const letters = ['A. ', 'B. ', 'C. ', 'D. '];

interface QuizQuestionProps {
  question: LessonQuestion;
  onAnswerSelected: (correct: boolean) => void;
  onTipRequested?: () => void;
}

/** One question with its answers. A wrong answer can be mended at once. Give it another `key` for another question. */
export function QuizQuestion({ question, onAnswerSelected, onTipRequested }: QuizQuestionProps) {
  const { title, tip_description, answers } = question;
  const [selected, setSelected] = useState<number | null>(null);
  const [state, setState] = useState(AnswerState.UNANSWERED);

  function onAnswerPressed(correct: boolean, index: number) {
    if (state === AnswerState.ANSWERED_CORRECTLY) return;
    onAnswerSelected(correct);
    setSelected(index);
    setState(correct ? AnswerState.ANSWERED_CORRECTLY : AnswerState.ANSWERED_INCORRECTLY);
  }

  return (
    <View style={styles.column}>
      <View style={styles.card}>
        <View style={[styles.title, titleLooks[state]]}>
          <HTML source={{ html: title }} baseStyle={[TextPresets.H4, styles.centred]} />
        </View>
        {answers.map(({ text, correct }, index) => (
          <KeyboardDismissingPressable
            key={index}
            aria-pressed={selected === index}
            accessibilityState={{ selected: selected === index }} // phones know no pressed buttons
            onPress={() => onAnswerPressed(correct, index)}
            style={styles.answer}
          >
            <AnswerIcon selected={selected === index} correct={correct} />
            <Body style={styles.answerText}>
              <BodyBold>{letters[index]}</BodyBold>
              {text}
            </Body>
          </KeyboardDismissingPressable>
        ))}
        <View style={styles.result}>
          <LiveMessage role="status" style={styles.resultText}>
            {state === AnswerState.ANSWERED_CORRECTLY && <BodyBold translate="TRANSLATION.QUIZ.CORRECT_ANSWER" />}
            {state === AnswerState.ANSWERED_INCORRECTLY && <BodyBold translate="TRANSLATION.QUIZ.WRONG_ANSWER" />}
          </LiveMessage>
          {tip_description && onTipRequested && <TipButton animate={state === AnswerState.ANSWERED_INCORRECTLY} onPress={onTipRequested} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...readingColumn, paddingHorizontal: SpacingScale.md },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white },
  title: { padding: SpacingScale.lg },
  centred: { textAlign: 'center' },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    minHeight: 56,
    paddingHorizontal: SpacingScale.md,
    paddingVertical: SpacingScale.sm,
  },
  answerText: { flex: 1 },
  result: { flexDirection: 'row', alignItems: 'center', minHeight: 68, paddingHorizontal: SpacingScale.md },
  resultText: { flex: 1 },
});
const titleLooks = StyleSheet.create({
  [AnswerState.UNANSWERED]: { backgroundColor: blue._15 },
  [AnswerState.ANSWERED_CORRECTLY]: { backgroundColor: green._20 },
  [AnswerState.ANSWERED_INCORRECTLY]: { backgroundColor: red._20 },
});
