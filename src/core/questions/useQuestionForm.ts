import { useCallback, useRef, useState } from 'react';

import { emptyForm, recordAnswer, removeAnswer, storeAnswer } from './questionForm';
import type { AnsweredQuestion, FormAnswer } from './questionForm';

/**
 * A state whose changes build on the latest value at once, not when the screen is next drawn: two in one event both count, and
 * a failure reaches the caller.
 */
function useLatestState<T>(initial: T) {
  const [value, publish] = useState(initial);
  const latest = useRef(initial);
  const change = useCallback((next: (current: T) => T) => {
    latest.current = next(latest.current);
    publish(latest.current);
  }, []);
  return [value, change] as const;
}

/** Answers without the order in which they were given. */
export function useSelectionForm() {
  const [selections, change] = useLatestState(emptyForm.selections);
  const updateSelections = useCallback(
    (name: string, value: FormAnswer, group?: string) => change(current => storeAnswer(current, name, value, group)),
    [change],
  );
  const removeSelection = useCallback((name: string, group?: string) => change(current => removeAnswer(current, name, group)), [change]);
  return [selections, updateSelections, removeSelection] as const;
}

/** The answers of one questionnaire, for as long as its screen lives. */
export function useQuestionForm() {
  const [form, change] = useLatestState(emptyForm);
  const updateForm = useCallback(
    (question: AnsweredQuestion, value: FormAnswer) => change(current => recordAnswer(current, question, value)),
    [change],
  );
  const clearForm = useCallback(() => change(() => emptyForm), [change]);
  return [form, updateForm, clearForm] as const;
}
