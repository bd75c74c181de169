import { judgePlan, withPayment } from './planState';
import type { SelfCareSubscription } from './subscription';

test.each([
  ['active', 'trialing', 'runs'],
  ['active', 'loading', 'runs'],
  ['incomplete', 'active', 'waits'],
  [null, 'active', 'waits'],
  ['active', 'canceled', 'waits'],
  ['past_due', 'past_due', 'failed'],
  ['unpaid', 'canceled', 'failed'],
  ['incomplete', null, 'failed'],
  ['incomplete', 'loading', 'none'],
  ['canceled', 'incomplete', 'none'],
  [null, null, 'none'],
] as const)('the service says %s and the payment provider %s: %s', (known, provided, state) =>
  expect(judgePlan(known, provided)).toBe(state),
);

test.each([
  ['unpaid', { status: 'past_due' }, { status: 'active' }],
  ['at its former price', { status: 'active', priceId: 'former' }, { priceId: 'month' }],
  ['running at another price, to which it was changed since', { status: 'active', priceId: 'year' }, { priceId: 'year' }],
  ['unpaid at another price, to which it was changed since', { status: 'past_due', priceId: 'year' }, { status: 'past_due' }],
  ['ended', { status: 'canceled' }, { status: 'canceled' }],
] as const)('a plan that was just paid, and that the list shows %s', (_, listed, shown) => {
  const plan = { id: 'sub_1', priceId: 'month', status: 'past_due' } as SelfCareSubscription;
  expect(withPayment([{ ...plan, ...listed }], 20_000, { plan, formerPrice: 'former', at: 10_000 })).toMatchObject([shown]);
});
