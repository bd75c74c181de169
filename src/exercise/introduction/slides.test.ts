import { slidesFor } from './slides';

test.each([
  ['UK', false, 5],
  ['SE', false, 6],
  ['SE', true, 7],
] as const)('in %s, with the shop open: %s, there are %i slides', (market, storeEnabled, count) => {
  expect(slidesFor(market, storeEnabled).map(({ id }) => id)).toEqual(Array.from({ length: count }, (_, index) => index + 1));
});
