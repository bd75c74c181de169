import { useCallback } from 'react';

import { useKeptState } from '@/core/useKeptState';

import { emptyForm, recordAnswer, type AnsweredQuestion, type FormAnswer } from './questionForm';

/** The answers of one report. */
export function useQuestionForm(activityId: number) {
  const [form, setForm, forget] = useKeptState(`answers of report ${activityId}`, emptyForm);
  const updateForm = useCallback(
    (question: AnsweredQuestion, answer: FormAnswer) => setForm(held => recordAnswer(held, question, answer)),
    [setForm],
  );
  return [form, updateForm, forget] as const;
}
