import { useCallback, useState } from 'react';

import { emptyForm, recordAnswer, type AnsweredQuestion, type FormAnswer } from './questionForm';

/** The answers of one report, for as long as its screen lives. */
export function useQuestionForm() {
  const [form, setForm] = useState(emptyForm);
  const updateForm = useCallback(
    (question: AnsweredQuestion, answer: FormAnswer) => setForm(held => recordAnswer(held, question, answer)),
    [],
  );
  return [form, updateForm] as const;
}
