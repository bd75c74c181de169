import { alphaNumerical, formatStringWithHyphen, getInitials, stringToNumber, valueAsString } from './StringUtils';

test.each([
  ['196408233234', '19640823-3234'],
  ['1964-0823-32-34', '19640823-3234'],
  ['12345678901234567', '12345678-90123456-7'],
  ['', ''],
  ['--', '--'],
])('%s is grouped as %s', (text, expected) => {
  expect(formatStringWithHyphen(text)).toBe(expected);
});

test('conversions', () => {
  expect([0, false, 'a', Number.NaN, null, undefined, {}, []].map(valueAsString)).toEqual(['0', 'false', 'a', '', '', '', '', '']);
  expect(['anna  ek', ' x', 'a b c', 'zoë 🌼 berg', '', undefined].map(getInitials)).toEqual(['AE', 'X', 'ABC', 'Z🌼B', '', '']);
  expect(['12 km', '  7', 'km', 12].map(stringToNumber)).toEqual([12, 7, Number.NaN, 0]);
  expect(alphaNumerical('../Knee-brace 2?a=b/..')).toBe('Knee-brace 2ab');
});
