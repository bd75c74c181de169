import { CharacterCountValidator } from './CharacterCountValidator';
import { DateValidator } from './DateValidator';
import { EmailValidator } from './EmailValidator';
import { LuhnAlgorithmValidation } from './LuhnAlgorithmValidation';
import { NumberRangeValidator } from './NumberRangeValidator';
import { NumberValidator } from './NumberValidator';
import { RequiredBlankValidator } from './RequiredBlankValidator';
import { RequiredValidator } from './RequiredValidator';

/** The code with which a test refuses a value, or "passes". */
function outcome(test: () => void) {
  try {
    test();
    return 'passes';
  } catch (code) {
    return code;
  }
}

test.each([
  ['', 'RequiredValidator.text'],
  [' ', 'passes'],
  [0, 'passes'],
  [Number.NaN, 'passes'],
  [false, 'RequiredValidator.boolean'],
  [true, 'passes'],
  [[], 'RequiredValidator.array'],
  [['a'], 'passes'],
  [null, 'RequiredValidator.undefined'],
  [undefined, 'RequiredValidator.undefined'],
])('required: %j %s', (value, expected) => {
  expect(outcome(() => RequiredValidator.validate(value))).toBe(expected);
});

test.each([
  [' \t\n', 'RequiredBlankValidator.text'],
  [' a ', 'passes'],
  [null, 'RequiredBlankValidator.undefined'],
])('required beyond blanks: %j %s', (value, expected) => {
  expect(outcome(() => RequiredBlankValidator.validate(value))).toBe(expected);
});

test.each([
  [7, 'CharacterCountValidator.errorTooFew'],
  [8, 'passes'],
  [24, 'passes'],
  [25, 'CharacterCountValidator.errorTooMany'],
])('a password of %i characters: %s', (length, expected) => {
  expect(outcome(() => CharacterCountValidator.validate('x'.repeat(length), { min: 8, max: 24 }))).toBe(expected);
});

test('what converts to a number is numeric, what has anything between its digits is not', () => {
  const numeric = (text: string) => outcome(() => NumberValidator.isNumeric(text)) === 'passes';
  expect(['', '  ', '+46701234567', '1e5', '0x1F', 'Infinity', '1.5'].filter(text => !numeric(text))).toEqual([]);
  expect(['070 123', '070-123', '1,5', 'ten'].filter(numeric)).toEqual([]);
  expect(outcome(() => NumberValidator.hasNoDots('12.5'))).toBe('NumberValidator.dots');
  expect(outcome(() => NumberValidator.hasNoDots('125'))).toBe('passes');
});

test.each([
  ['30', 'passes'],
  ['300', 'passes'],
  ['29', 'NumberRangeValidator.errorTooSmall'],
  ['301', 'NumberRangeValidator.errorTooBig'],
  ...['030', '+50', '50.5', ' 50', '50 kg', '', 'fifty', '-0'].map(text => [text, 'NumberRangeValidator.notANumber']),
])('a weight of "%s": %s', (value, expected) => {
  expect(outcome(() => NumberRangeValidator.validate(value, { min: 30, max: 300 }))).toBe(expected);
});

test.each([
  ['1986-02-28', 'YYYY-MM-DD', 'passes'],
  ['1986-2-28', 'YYYY-MM-DD', 'DateValidator.error'],
  ['1986-02-30', 'YYYY-MM-DD', 'DateValidator.error'],
  ['1986/02/28', 'YYYY-MM-DD', 'DateValidator.error'],
  ['19860228', 'YYYY-MM-DD', 'DateValidator.error'],
  ['', 'YYYY-MM-DD', 'DateValidator.error'],
  ['29/02/2000', 'DD/MM/YYYY', 'passes'],
  ['29/02/1900', 'DD/MM/YYYY', 'DateValidator.error'],
])('date %s as %s: %s', (value, format, expected) => {
  expect(outcome(() => DateValidator.validate(value, { format }))).toBe(expected);
});

test('e-mail addresses', () => {
  const valid = (text: string) => outcome(() => EmailValidator.validate(text)) === 'passes';
  expect(['anna.ek+knee@mail.example.com', "o'neill@a-b.SE"].filter(text => !valid(text))).toEqual([]);
  const broken = ['a@example', 'a@b.c', 'a b@example.com', 'a@-b.com', 'a@b-.com', 'a@b..com', 'a@b.c0m', '@b.com', 'å@b.com', 'a@b.com '];
  expect(broken.filter(valid)).toEqual([]);
});

test('the check digit of a personal number', () => {
  const valid = (text: string) => outcome(() => LuhnAlgorithmValidation.validate(text)) === 'passes';
  const right = '196408233234';
  expect(valid(right) && valid('19640823-3234')).toBe(true);
  // Any single wrong digit is noticed, the century apart.
  for (let position = 2; position < 12; position++) {
    const wrong = right.slice(0, position) + ((Number(right[position]) + 1) % 10) + right.slice(position + 1);
    expect(valid(wrong)).toBe(false);
  }
  expect(['', '19640823-323', '1964082a-3234'].filter(valid)).toEqual([]);
});
