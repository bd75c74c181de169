import { useState } from 'react';

import { storeAnswer } from '@/core/health-questions/answers';
import type { DatePickerHealthQuestionData } from '@/core/health-questions/questions';
import { DateInputDisabled } from '@/design-system/inputs/DateInputDisabled';
import { DatePickerModal } from '@/design-system/inputs/DatePickerModal';

import { NextButton } from '../parts/NextButton';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';

/** A date of birth from the date wheel. */
export function DatePickerHealthQuestion({ data, onNext }: QuestionViewProps<DatePickerHealthQuestionData>) {
  const [date, setDate] = useEntry(data.tag, '');
  const [isOpen, setIsOpen] = useState(false);

  function close(chosen: string | null) {
    setIsOpen(false);
    if (chosen) setDate(chosen);
  }

  function goOn() {
    storeAnswer(data.tag, date);
    return onNext();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <DateInputDisabled testID="dateInputHealthQuestion-input" textAlign="left" value={date} onPress={() => setIsOpen(true)} />
      <DatePickerModal visible={isOpen} onClose={close} />
      <NextButton isAnswered={date !== ''} disabled={date === ''} onPress={goOn} />
    </>
  );
}
