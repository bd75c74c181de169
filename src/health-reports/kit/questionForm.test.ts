import { emptyForm, findSelectedOnly, recordAnswer, showNext, type AnsweredQuestion, type FormAnswer } from './questionForm';

const types = { name: 'medication_use_types' };
const medication = {
  name: 'medication_use',
  linked: { selectedYes: { value: 'true', selections: [types] }, selectedNo: { value: 'false', selections: [{ name: 'why_none' }] } },
};
const productivity = { name: 'productivity', group: 'wpai' };
const hours = {
  name: 'hours',
  group: 'wpai',
  linked: { selectedNotZero: { value: (answer: FormAnswer) => answer !== 0, selections: [productivity] } },
};

const record = (...answers: [AnsweredQuestion, FormAnswer][]) =>
  answers.reduce((form, [question, answer]) => recordAnswer(form, question, answer), emptyForm);

test('changing an answer drops the follow-ups that it closes and keeps the rest', () => {
  const yes = record([medication, 'true'], [types, ['gel', 'pills']], [medication, 'true']);
  expect(yes.selections).toEqual({ medication_use: 'true', medication_use_types: ['gel', 'pills'] });

  const no = recordAnswer(yes, medication, 'false');
  expect(no.selections).toEqual({ medication_use: 'false' });
  expect(showNext(no, types)).toBe(true); // answered once is answered for good
  expect(yes.selections).toHaveProperty('medication_use_types');
});

test('emptying the hours while typing keeps what depends on them, zero hours do not', () => {
  const emptied = record([hours, 5], [productivity, 2], [hours, NaN]);
  expect(emptied.selections).toEqual({ wpai: { hours: NaN, productivity: 2 } });
  expect(recordAnswer(emptied, hours, 0).selections).toEqual({ wpai: { hours: 0 } });
});

test('a group comes and goes with its answers, and never overwrites an answer of its own name', () => {
  const leaving = { name: 'work', linked: { selectedYes: { value: 'true', selections: [productivity] } } };
  expect(record([productivity, 2], [leaving, 'false']).selections).toEqual({ work: 'false' });
  expect(findSelectedOnly(record([{ name: 'pain' }, '0']), { name: 'pain', group: 'koos' })).toBe('0'); // as long as there is no record
  expect(() => record([{ name: 'wpai' }, 'text'], [hours, 1])).toThrow('Health questionnaire form value was incorrect!');
});
