import { useId, useState } from 'react';

import { getAppDateFormat } from '@/core/config/marketRules';
import { storeAnswer } from '@/core/health-questions/answers';
import type { DateInputHealthQuestionData } from '@/core/health-questions/questions';
import { useAppConfig } from '@/core/root/contexts';
import type { ValidatorRule } from '@/core/validation/rules';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { DateInput } from '@/design-system/inputs/DateInput';
import dates from '@/localisation/dates';
import { useTranslate } from '@/localisation/useTranslate';
import { readDate } from '@/localisation/writtenDates';

import { NextButton } from '../parts/NextButton';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';
import { useFieldOnArrival } from './useFieldOnArrival';

/** The date as it is stored; nothing for what is no date, or one that is still to come. */
function pastDate(text: string, format: string) {
  const date = readDate(text, format);
  return date && date <= dates.ISODate(new Date()) ? date : null;
}

/** A typed date of birth, in the order that the market writes dates in. */
export function DateInputHealthQuestion({ data, onNext }: QuestionViewProps<DateInputHealthQuestionData>) {
  const errorId = useId();
  const translate = useTranslate();
  const field = useFieldOnArrival();
  const format = getAppDateFormat(useAppConfig());
  const [text, setText] = useEntry(data.tag, '');
  const [isErrorShown, setIsErrorShown] = useState(false);
  const date = pastDate(text, format);
  if (isErrorShown && date) setIsErrorShown(false);

  // Without a label: the `ErrorMessage` below the field's help text says what is wrong.
  const rule: ValidatorRule = {
    function: value => {
      if (!pastDate(String(value), format)) throw 'DateInputHealthQuestion.noBirthDate';
    },
  };

  function goOn() {
    if (!date) return setIsErrorShown(true);
    storeAnswer(data.tag, date);
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <DateInput
        ref={field}
        testID="dateInputHealthQuestion-input"
        aria-label={data.title(translate)}
        format={format}
        validators={[rule]}
        showHelpText
        textAlign="left"
        value={text}
        onChange={setText}
        onBlur={() => setIsErrorShown(!date)}
        aria-describedby={errorId}
      />
      <ErrorMessage id={errorId} visible={isErrorShown} translateMessage="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.DATE_INVALID" />
      <NextButton isAnswered={date !== null} onPress={goOn} />
    </>
  );
}
