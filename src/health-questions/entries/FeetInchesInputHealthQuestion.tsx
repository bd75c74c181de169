import { useId, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { storeAnswer } from '@/core/health-questions/answers';
import type { FeetInchesInputHealthQuestionData, ValidRange } from '@/core/health-questions/questions';
import { validate } from '@/core/validation/rules';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { NumberRangeValidator } from '@/design-system/validators/NumberRangeValidator';
import { useTranslate } from '@/localisation/useTranslate';

import { NextButton } from '../parts/NextButton';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';
import { DigitsInput } from './DigitsInput';
import { useFieldOnArrival } from './useFieldOnArrival';

const isWithin = (text: string, range: ValidRange) => validate(text, [{ function: NumberRangeValidator.validate, args: range }]).valid;

/** A height in feet and inches, stored in inches. */
export function FeetInchesInputHealthQuestion({ data, onNext }: QuestionViewProps<FeetInchesInputHealthQuestionData>) {
  const errorId = useId();
  const translate = useTranslate();
  const feetField = useFieldOnArrival();
  const inchesField = useRef<TextInput>(null);
  const [{ feet, inches }, setHeight] = useEntry(data.tag, { feet: '', inches: '' });
  const [wasLeft, setWasLeft] = useState({ feet: false, inches: false });

  const [feetRange, inchesRange] = data.validRange();
  const isFeetValid = isWithin(feet, feetRange);
  const isInchesValid = isWithin(inches, inchesRange);
  const isAnswered = isFeetValid && isInchesValid;
  const [feetShown, inchesShown] = [wasLeft.feet && !isFeetValid, wasLeft.inches && !isInchesValid];
  const title = data.title(translate);

  function enterFeet(text: string) {
    setHeight({ feet: text, inches });
    if (text) inchesField.current?.focus();
  }

  function goBackToFeet() {
    feetField.current?.focus();
    setHeight({ feet: feet.slice(0, -1), inches });
  }

  function goOn() {
    if (!isAnswered) return setWasLeft({ feet: true, inches: true });
    storeAnswer(data.tag, String(Number(feet) * 12 + Number(inches)));
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <View style={styles.fields}>
        <DigitsInput
          ref={feetField}
          testID="feetInput"
          aria-label={`${title} (${data.units[0]})`}
          unit={data.units[0]}
          width={106}
          maxLength={1}
          value={feet}
          onChangeText={enterFeet}
          onBlur={() => setWasLeft(before => ({ ...before, feet: true }))}
          invalid={feetShown}
          aria-describedby={`${errorId}feet`}
        />
        <DigitsInput
          ref={inchesField}
          testID="inchesInput"
          aria-label={`${title} (${data.units[1]})`}
          unit={data.units[1]}
          width={136}
          maxLength={2}
          value={inches}
          onChangeText={text => setHeight({ feet, inches: text })}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace' && !inches) goBackToFeet();
          }}
          onBlur={() => setWasLeft(before => ({ ...before, inches: true }))}
          invalid={inchesShown}
          aria-describedby={`${errorId}inches`}
        />
      </View>
      <View style={styles.errors}>
        <ErrorMessage id={`${errorId}feet`} visible={feetShown} translateMessage={data.outOfRangeErrorMessages[0]} />
        <ErrorMessage id={`${errorId}inches`} visible={inchesShown} translateMessage={data.outOfRangeErrorMessages[1]} />
      </View>
      <NextButton isAnswered={isAnswered} onPress={goOn} />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', justifyContent: 'center', gap: SpacingScale.md },
  errors: { alignSelf: 'center', gap: SpacingScale.sm },
});
