import { act, renderHook } from '@testing-library/react';

import { questionFormHelpers } from './questionForm';
import type { FormQuestion } from './questionForm';
import { useQuestionForm, useSelectionForm } from './useQuestionForm';

const { findSelectedOnly, findSelectedOption, showLinked, showNext } = questionFormHelpers;

const item = (name: string, more: Partial<FormQuestion> = {}): FormQuestion => ({ name, label: '', options: [], ...more });

const types = item('medication_use_types');
const reason = item('no_medication_reason');
const medication = item('medication_use', {
  linked: { selectedYes: { value: 'true', selections: [types] }, selectedNo: { value: 'false', selections: [reason] } },
});
const missed = item('missed_hours', { group: 'wpai' });
const why = item('no_work_reason');
const hours = item('hours', {
  group: 'wpai',
  linked: {
    selectedNotZero: { value: answer => answer !== 0, selections: [missed] },
    selectedZero: { value: 0, selections: [why] },
  },
});

function openForm() {
  const { result } = renderHook(useQuestionForm);
  return {
    form: () => result.current[0],
    answer: (...given: Parameters<(typeof result.current)[1]>) => act(() => result.current[1](...given)),
  };
}

test('changing an answer drops the follow-ups that it closes and keeps the rest', () => {
  const { form, answer } = openForm();
  answer(medication, 'true');
  answer(types, ['gel', 'pills']);
  answer(medication, 'true');
  expect(form().selections).toEqual({ medication_use: 'true', medication_use_types: ['gel', 'pills'] });

  answer(medication, 'false');
  expect(form().selections).toEqual({ medication_use: 'false' });
  expect(showNext(form(), types)).toBe(true); // answered once is answered for good
  expect(showLinked(form(), medication, medication.linked!.selectedNo!)).toBe(true);
});

test('emptying the hours while typing keeps what depends on them, zero hours do not', () => {
  const { form, answer } = openForm();
  const linked = () => showLinked(form(), hours, hours.linked!.selectedNotZero!);
  answer(hours, 5);
  answer(missed, 2);
  expect(linked()).toBe(true);

  answer(hours, NaN);
  expect(linked()).toBe(false);
  expect(form().selections.wpai).toEqual({ hours: NaN, missed_hours: 2 });

  answer(hours, 40);
  expect(linked()).toBe(true);
  answer(hours, 0);
  expect(form().selections.wpai).toEqual({ hours: 0 });
});

test('two answers in one event both count, and an earlier form keeps what it showed', () => {
  const { result } = renderHook(useQuestionForm);
  const [earlier, updateForm, clearForm] = result.current;
  act(() => {
    updateForm(missed, 3);
    updateForm(why, 'ill');
  });
  expect(result.current[0]).toEqual({
    dirty: ['missed_hours', 'no_work_reason'],
    selections: { wpai: { missed_hours: 3 }, no_work_reason: 'ill' },
  });
  expect(earlier).toEqual({ dirty: [], selections: {} });

  act(() => {
    clearForm();
    updateForm(why, 'ill');
  });
  expect(result.current[0]).toEqual({ dirty: ['no_work_reason'], selections: { no_work_reason: 'ill' } });
});

test('an option is selected only by its very value', () => {
  const question = item('pain', { options: [{ label: 'TRANSLATION.LEFT', value: '0' }] });
  const { form, answer } = openForm();
  answer(question, 0);
  expect(findSelectedOption(form(), question)).toBeUndefined();
  answer(question, '0');
  expect(findSelectedOption(form(), question)).toBe(question.options[0]);
  expect(findSelectedOnly(form(), item('pain', { group: 'koos' }))).toBe('0'); // as long as the group has no record
});

test('groups come and go with their answers, and never overwrite an answer of the same name', () => {
  const { result } = renderHook(useSelectionForm);
  const selections = () => result.current[0];
  const update = (...given: Parameters<(typeof result.current)[1]>) => act(() => result.current[1](...given));
  const remove = (...given: Parameters<(typeof result.current)[2]>) => act(() => result.current[2](...given));
  update('a', 1, 'koos');
  update('b', 2, 'koos');
  remove('a', 'koos');
  expect(selections()).toEqual({ koos: { b: 2 } });
  remove('b', 'koos');
  expect(selections()).toEqual({});

  update('koos', 'text');
  expect(() => update('a', 1, 'koos')).toThrow('Health questionnaire form value was incorrect!');
  update('koos', 0);
  update('a', 1, 'koos');
  expect(selections()).toEqual({ koos: { a: 1 } });
  update('a', 2);
  remove('a', 'hoos');
  expect(selections()).toEqual({ koos: { a: 1 } });
});
