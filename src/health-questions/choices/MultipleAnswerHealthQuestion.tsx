import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { storeAnswer } from '@/core/health-questions/answers';
import type { MultipleAnswerHealthQuestionData } from '@/core/health-questions/questions';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardValidation } from '@/design-system/inputs/StandardValidation';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { NextButton } from '../parts/NextButton';
import { QuestionNote } from '../parts/QuestionNote';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';

/** One answer or more. */
export function MultipleAnswerHealthQuestion({ data, onNext }: QuestionViewProps<MultipleAnswerHealthQuestionData>) {
  const [ticked, setTicked] = useEntry<readonly string[]>(data.tag, []);
  const [wasRefused, setWasRefused] = useState(false);
  const isAnswered = ticked.length > 0;

  function goOn() {
    if (!isAnswered) return setWasRefused(true);
    storeAnswer(data.tag, ticked);
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <QuestionNote text={data.subTitle} />
      <StandardValidation
        validationError="TRANSLATION.INPUT_VALIDATOR.ALTERNATIVE"
        validationVisible={wasRefused && !isAnswered}
        validationIconVisible
        style={styles.options}
      >
        {data.options.map(({ id, translationKey }) => (
          <StandardCheckBox
            key={id}
            label={translationKey}
            selected={ticked.includes(id)}
            onSelectChanged={checked => setTicked(checked ? [...ticked, id] : ticked.filter(other => other !== id))}
          />
        ))}
      </StandardValidation>
      <NextButton isAnswered={isAnswered} onPress={goOn} />
    </>
  );
}

const styles = StyleSheet.create({ options: { paddingBottom: SpacingScale.lg } });
