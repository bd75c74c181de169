import { useEffect, useReducer, useState } from 'react';

import { validate } from './rules';
import type { ValidationResult, ValidatorRule } from './rules';

const revise = (held: ValidationResult, next: ValidationResult) => (next.error === held.error ? held : next);

/**
 * A value with the outcome of its rules, which follows one redraw later. The outcome stays the same object while the same rule fails: an
 * effect that reports it would otherwise run for ever.
 */
export function useValidatedValue<Value>(initialValue: Value, rules: readonly ValidatorRule[]) {
  const [value, setValue] = useState(initialValue);
  const [result, report] = useReducer(revise, undefined, () => validate(initialValue, rules));

  useEffect(() => report(validate(value, rules)), [value, rules]);

  return [value, setValue, result] as const;
}
