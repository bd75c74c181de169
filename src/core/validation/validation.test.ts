import { act, renderHook } from '@testing-library/react';

import type { ValidatorRule } from './rules';
import { useValidatedValue } from './useValidatedValue';
import { useValidForm } from './useValidForm';

const rules = (): ValidatorRule[] => [
  { function: value => fail(value === '', 'required'), label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' },
  {
    function: (value, args) => fail(Number(value) > args!.max!, 'range'),
    label: 'TRANSLATION.INPUT_VALIDATOR.OUTSIDE_RANGE',
    args: { max: 14 },
  },
];

function fail(when: boolean, code: string) {
  if (when) throw code;
}

test('the first failing rule speaks, and its result stays the same while its code does', () => {
  const { result } = renderHook(() => useValidatedValue('', rules()));
  const enter = (value: string) => {
    act(() => result.current[1](value));
    return result.current[2];
  };
  expect(result.current[2]).toEqual({ valid: false, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED', error: 'required' });

  const tooBig = enter('20');
  expect(tooBig).toMatchObject({ valid: false, label: 'TRANSLATION.INPUT_VALIDATOR.OUTSIDE_RANGE' });
  expect(enter('21')).toBe(tooBig);
  expect(enter('7')).toEqual({ valid: true });
});

test('a form is valid when all questions that have reported are', () => {
  const { result } = renderHook(useValidForm);
  const isValid = () => result.current[1];
  const report = (name: string, valid: boolean) => act(() => result.current[2]({ name }, valid));
  const remove = (name: string) => act(() => result.current[3](name));

  expect(isValid()).toBe(false);
  report('a', true);
  expect(isValid()).toBe(true);
  report('b', false);
  expect(isValid()).toBe(false);
  remove('b');
  expect(isValid()).toBe(true);
  report('a', false);
  remove('a');
  expect(isValid()).toBe(true);
});
