import { useCallback, useState } from 'react';

type Validity = Record<string, boolean>;

const enter = (validity: Validity, name: string, valid: boolean) => {
  validity[name] = valid;
};
const drop = (validity: Validity, name: string) => {
  delete validity[name];
};
const allValid = (validity: Validity) => Object.values(validity).every(Boolean);

/**
 * Which questions of a screen are valid, and whether all are. Nothing is valid before the first question has reported.
 * The record is changed in place; the screen is redrawn only when the flag changes.
 */
export function useValidForm() {
  const [validity] = useState<Validity>(() => ({}));
  const [isValid, setIsValid] = useState(false);

  const updateValidation = useCallback(
    (question: { name: string }, valid: boolean) => {
      enter(validity, question.name, valid);
      setIsValid(allValid(validity));
    },
    [validity],
  );
  /** For a question that has gone. */
  const removeValidation = useCallback(
    (name: string) => {
      drop(validity, name);
      setIsValid(allValid(validity));
    },
    [validity],
  );

  return [validity, isValid, updateValidation, removeValidation] as const;
}
