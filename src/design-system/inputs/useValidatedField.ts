import { useState } from 'react';

import type { ValidatorRule } from '@/core/validation/rules';
import { useValidatedValue } from '@/core/validation/useValidatedValue';

import { useShowValidation } from './useShowValidation';

/** What every field that holds its own text knows: the text, the outcome of its rules, whether the patient is in it. */
export function useValidatedField(start: string, rules: readonly ValidatorRule[], showValidation: boolean) {
  const [text, setText, { valid, label }] = useValidatedValue(start, rules);
  const [focused, setFocused] = useState(false);
  const errorShown = useShowValidation(valid, focused, showValidation);
  return { text, setText, valid, label, focused, setFocused, errorShown };
}
