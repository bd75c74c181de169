import { dateFrom, partsOf } from './dateParts';

test.each([
  ['a shorter month', '2023-01-31', { month: 2 }, '2023-02-28'],
  ['a leap day in a common year', '2024-02-29', { year: 2023 }, '2023-02-28'],
  ['a day past the last one', '2025-06-10', { month: 7 }, '2025-06-15'],
  ['a year before the first one', '1901-01-01', { year: 1899 }, '1900-01-01'],
])('%s is moved to the nearest possible day', (_what, from, change, to) => {
  expect(dateFrom({ ...partsOf(from), ...change }, '1900-01-01', '2025-06-15')).toBe(to);
});
