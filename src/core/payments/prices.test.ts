import { answer, api, calls } from '../../../test/plainApi.ts';

import { getGuidedCarePrices, getOneTimeProductPrice, getSelfCarePrices } from './prices';

const price = (id: string, unit_amount: number, interval: string | null, metadata: object) => ({
  id,
  currency: 'sek',
  unit_amount,
  product: { metadata },
  recurring: interval && { interval, interval_count: 1 },
});
const selfcare = { selfcare: 'true' };
const guided = { premium_type: 'guided_care' };

const pages = [
  { has_more: true, data: [price('old month', 14_900, 'month', selfcare), price('year', 179_100, 'year', selfcare)] },
  { has_more: true, data: [price('guided month', 39_900, 'month', guided), price('month', 19_900, 'month', selfcare)] },
  { has_more: false, data: [price('guided year', 359_000, 'year', guided)] },
];

test('a plan is found across all pages, with what a year saves', async () => {
  answer(...pages);
  expect(await getSelfCarePrices(api)).toMatchObject({
    month: { id: 'month', currency: 'SEK', intervalCount: 1, monthPrice: 19_900 },
    year: { id: 'year', intervalCount: 12, price: 179_100, monthPrice: 14_925, discount: 59_700 },
  });
  expect(calls().map(call => new URLSearchParams(call).get('starting_after'))).toEqual([null, 'year', 'month']);

  answer(...pages);
  expect((await getGuidedCarePrices(api)).year.monthPrice).toBeCloseTo(29_916.67);
});

test.each([
  ['Month or year does not exist', () => getSelfCarePrices(api)],
  ['pt_on_demand not found!', () => getOneTimeProductPrice(api, 'pt_on_demand')],
])('a missing price fails with "%s", which ends no app', async (message, ask) => {
  answer({ has_more: false, data: [price('old month', 14_900, 'month', selfcare), price('year', 179_100, 'year', selfcare)] });
  await expect(ask()).rejects.toMatchObject({ message, isTransient: false });
});
