import { act, renderHook } from '@testing-library/react';

import { configureApi, type AppInfoHeaders } from '@/core/server/api';
import { putCard } from '@/platform/cards/mountedField';

import { playServer } from '../../../test/playServer';
import { useOneTimePayment } from './useOneTimePayment';

const declined = '4000000000000002';
const customer = 'POST /web/stripe/customer';
const plan = 'POST /web/stripe/payment_intents';
const typedCard = ['POST /card/tokens', 'POST /card/payment_methods'];
const pay = 'POST /card/confirm_payment';

/** The money is taken, or not, and the connection is gone. */
const unheard = (isPaid: boolean) => [
  { method: 'POST', path: '/card/confirm_payment', after: isPaid, disconnect: true, times: 0 },
  { method: 'GET', path: '/card/payment_intents/*', disconnect: true, times: 0 },
];

beforeEach(() => {
  // Ten seconds pass in one, so that nobody waits for what a bad connection takes.
  const fast = setInterval(() => vi.advanceTimersByTime(1_000), 100);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  return () => {
    clearInterval(fast);
    vi.useRealTimers();
  };
});

interface Try {
  card?: string;
  rules?: object[];
  fails?: boolean;
}

test.each<{ case: string; tries: Try[]; writes: string[] }>([
  { case: 'a typed card pays', tries: [{}], writes: [customer, plan, ...typedCard, pay] },
  {
    case: 'a second card pays after a refused one',
    tries: [{ card: declined, fails: true }, {}],
    writes: [customer, plan, ...typedCard, customer, plan, ...typedCard, pay],
  },
  {
    case: 'a payment of which nobody heard is not made again',
    tries: [{ rules: unheard(true), fails: true }, {}],
    writes: [customer, plan, ...typedCard, pay],
  },
  {
    case: 'a payment that never reached the provider is made with the next try',
    tries: [{ rules: unheard(false), fails: true }, {}],
    writes: [customer, plan, ...typedCard, pay, customer, plan, ...typedCard, pay],
  },
])('$case', async ({ tries, writes }) => {
  const server = playServer();
  const root = 'http://localhost:3000/web';
  const { authHeaders } = server.signIn('explore');
  const api = configureApi({ api_root: root, api_v2_root: root, auth_api_root: root, appInfoHeaders: {} as AppInfoHeaders, authHeaders });
  const account = server.world.byEmail('explore@example.com');
  const user = structuredClone(account?.user) as never;
  for (const { card = '4242424242424242', rules = [], fails = false } of tries) {
    const added = await Promise.all(
      rules.map(async rule => {
        const answer = await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(rule) });
        return (await answer.json()) as { id: number };
      }),
    );
    putCard({ number: card, exp_month: 12, exp_year: 2099, cvc: '123' });
    const { result } = renderHook(useOneTimePayment); // the patient has closed the sheet and opened it again
    const purchase = act(() => result.current.confirmPayment({ api, user, priceId: 'price_consultation' }));
    if (fails) await expect(purchase).rejects.toThrow();
    else await purchase;
    for (const { id } of added) await server.request(`/dev/rules?id=${id}`, { method: 'DELETE' });
  }

  const answer = await server.request('/dev/requests');
  const received = ((await answer.json()) as { method: string; path: string }[]).filter(({ method }) => method !== 'GET');
  expect(received.map(({ method, path }) => `${method} ${path}`)).toEqual(writes);
  const payments = account?.payments.intents.filter(({ status }) => status === 'succeeded');
  expect(payments).toHaveLength(1);
});
