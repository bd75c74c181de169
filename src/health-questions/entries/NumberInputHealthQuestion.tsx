import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';

import { storeAnswer } from '@/core/health-questions/answers';
import type { NumberInputHealthQuestionData } from '@/core/health-questions/questions';
import { validate } from '@/core/validation/rules';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { NumberRangeValidator } from '@/design-system/validators/NumberRangeValidator';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import { useTranslate } from '@/localisation/useTranslate';

import { NextButton } from '../parts/NextButton';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';
import { DigitsInput } from './DigitsInput';
import { useFieldOnArrival } from './useFieldOnArrival';

/** A whole number with its unit. */
export function NumberInputHealthQuestion({ data, onNext }: QuestionViewProps<NumberInputHealthQuestionData>) {
  const translate = useTranslate();
  const errorId = useId();
  const field = useFieldOnArrival();
  const [text, setText] = useEntry(data.tag, '');
  const [wasRefused, setWasRefused] = useState(false);
  const { valid, label } = validate(text, [
    { function: RequiredValidator.validate, label: data.emptyErrorMessage },
    { function: NumberRangeValidator.validate, args: data.validRange(), label: data.outOfRangeErrorMessage },
  ]);
  const isErrorShown = wasRefused && !valid;

  function goOn() {
    if (!valid) return setWasRefused(true);
    storeAnswer(data.tag, text);
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <DigitsInput
        ref={field}
        testID="numberInputHealthQuestion-input"
        aria-label={`${data.title(translate)} (${data.unit})`}
        unit={data.unit}
        width={150}
        maxLength={3}
        value={text}
        onChangeText={setText}
        invalid={isErrorShown}
        aria-describedby={errorId}
      />
      <ErrorMessage id={errorId} visible={isErrorShown} translateMessage={label} testID="errorMessage" style={styles.error} />
      <NextButton isAnswered={valid} onPress={goOn} />
    </>
  );
}

const styles = StyleSheet.create({ error: { alignSelf: 'center' } });
