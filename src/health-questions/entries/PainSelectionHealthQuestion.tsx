import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { storeAnswer } from '@/core/health-questions/answers';
import type { PainSelectionHealthQuestionData } from '@/core/health-questions/questions';
import { PainScale } from '@/design-system/choices/PainScale';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { useTranslate } from '@/localisation/useTranslate';

import { NextButton } from '../parts/NextButton';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';

/** How much it hurts, from 0 to 10. */
export function PainSelectionHealthQuestion({ data, onNext }: QuestionViewProps<PainSelectionHealthQuestionData>) {
  const translate = useTranslate();
  const [level, setLevel] = useEntry<number | undefined>(data.tag, undefined);
  const [wasRefused, setWasRefused] = useState(false);
  const question = data.title(translate);
  const isAnswered = level !== undefined;

  function goOn() {
    if (!isAnswered) return setWasRefused(true);
    storeAnswer(data.tag, String(level));
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <View style={styles.scale}>
        <PainScale
          aria-label={question}
          testID={`painScale-${question}`}
          minText="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_PAIN_MIN"
          maxText="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_PAIN_MAX"
          selected={level}
          painValueSelected={setLevel}
        />
      </View>
      <ErrorMessage visible={wasRefused && !isAnswered} translateMessage={data.emptyErrorMessage} testID="errorMessage" />
      <NextButton isAnswered={isAnswered} onPress={goOn} testID="continueButtonPainValue" />
    </>
  );
}

const styles = StyleSheet.create({ scale: { minHeight: 100 } });
