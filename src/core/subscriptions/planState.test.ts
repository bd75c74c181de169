import { judgePlan } from './planState';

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
