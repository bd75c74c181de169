import { feedbackOn, readRepetitions } from './repetitions';

const page = 'TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP';

test.each([
  ['', undefined, undefined],
  ['-', undefined, undefined],
  ['-5', 5, undefined],
  ['2.', 2, undefined],
  ['0', 0, `${page}.LOW_NUMBER_MESSAGE`],
  ['07', 7, undefined],
  ['24', 24, undefined],
  ['25', 25, `${page}.HIGH_NUMBER_MESSAGE`],
  ['99', 35, `${page}.MAX_NUMBER_MESSAGE`],
])('"%s" counts as %s', (typed, count, feedback) => {
  expect(readRepetitions(typed)).toBe(count);
  expect(feedbackOn(count)).toBe(feedback);
});
