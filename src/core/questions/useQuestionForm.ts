import { useCallback, useState } from 'react';

import { emptyForm, recordAnswer, removeAnswer, storeAnswer } from './questionForm';
import type { FormAnswer, FormQuestion, FormSelections, QuestionForm } from './questionForm';

/** Answers without the order in which they were given. Changing them does not redraw the screen. */
export function useSelectionForm() {
  const [selections] = useState<FormSelections>(() => ({}));
  const updateSelections = useCallback(
    (name: string, value: FormAnswer, group?: string) => storeAnswer(selections, name, value, group),
    [selections],
  );
  const removeSelection = useCallback((name: string, group?: string) => removeAnswer(selections, name, group), [selections]);
  return [selections, updateSelections, removeSelection] as const;
}

/** The answers of one questionnaire, for as long as its screen lives. */
export function useQuestionForm() {
  const [held] = useState<QuestionForm>(() => ({ dirty: [], selections: {} }));
  const [form, publish] = useState(held);

  const updateForm = useCallback(
    (question: FormQuestion, value: FormAnswer) => {
      recordAnswer(held, question, value);
      publish({ ...held });
    },
    [held],
  );
  const clearForm = useCallback(() => {
    emptyForm(held);
    publish({ ...held });
  }, [held]);

  return [form, updateForm, clearForm] as const;
}
