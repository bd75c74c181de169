import { useEffect, useState } from 'react';

import { validate } from './rules';
import type { ValidatorRule } from './rules';

/**
 * A value with the outcome of its rules. The outcome follows one redraw after the value and stays the same object while the
 * same code fails, so that it may be reported from an effect without end.
 */
export function useValidatedValue<Value>(initialValue: Value, rules: readonly ValidatorRule[]) {
  const [value, setValue] = useState(initialValue);
  const [result, setResult] = useState(() => validate(initialValue, rules));

  useEffect(() => {
    const next = validate(value, rules);
    setResult(held => (next.error === held.error ? held : next));
  }, [value, rules]);

  return [value, setValue, result] as const;
}
