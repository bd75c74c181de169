import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';

import { configureApi, type AppInfoHeaders } from '@/core/server/api';
import { putCard } from '@/platform/cards/mountedField';

import { prices } from '../../../server/data/prices.ts';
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
  localStorage.clear();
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
  priceId?: string;
  rules?: object[];
  fails?: boolean;
  /** What has become of the payment at the provider since the last try. */
  meanwhile?: string;
}

const oldPrice = prices.find(({ product }) => product.metadata.type === 'pt_on_demand')!;
const newPrice = { ...oldPrice, id: 'price_new' };

function openPurchase() {
  const server = playServer();
  const root = 'http://localhost:3000/web';
  const { authHeaders } = server.signIn('explore');
  const api = configureApi({ api_root: root, api_v2_root: root, auth_api_root: root, appInfoHeaders: {} as AppInfoHeaders, authHeaders });
  const account = server.world.byEmail('explore@example.com')!;
  const user = structuredClone(account.user) as never;
  const { intents } = account.payments;

  /** A sheet of its own for each try: the patient has closed the last one, or opened another tab. */
  function openSheet(card = '4242424242424242', priceId = oldPrice.id) {
    putCard({ number: card, exp_month: 12, exp_year: 2099, cvc: '123' });
    const client = new QueryClient();
    const { result } = renderHook(useOneTimePayment, {
      wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
    });
    return () => result.current.confirmPayment({ api, user, priceId });
  }
  return { server, intents, openSheet, taken: () => intents.filter(({ status }) => status === 'succeeded').length };
}

const lost: Try = { rules: unheard(false), fails: true };
const anew = [customer, plan, ...typedCard, pay];
const again = [plan, ...typedCard, pay];

test.each<{ case: string; tries: Try[]; writes: string[]; taken?: number }>([
  { case: 'a typed card pays', tries: [{}], writes: anew },
  {
    case: 'a second card pays after a refused one',
    tries: [{ card: declined, fails: true }, {}],
    writes: [...anew, ...again],
  },
  {
    case: 'a payment of which nobody heard is not made again, nor another one while nobody can tell',
    tries: [{ rules: unheard(true), fails: true }, { rules: unheard(true), fails: true }, {}],
    writes: [...anew, plan, plan],
  },
  { case: 'a payment that never reached the provider is made with the next try', tries: [lost, {}], writes: [...anew, ...again] },
  {
    case: 'a payment that waits at the bank is the one that another card pays',
    tries: [lost, { meanwhile: 'requires_action' }],
    writes: [...anew, ...again],
  },
  { case: 'money on its way is not asked for again', tries: [lost, { meanwhile: 'processing' }], writes: [...anew, plan], taken: 0 },
  {
    case: 'a payment that the provider has ended is followed by a new one',
    tries: [lost, { meanwhile: 'canceled' }],
    writes: [...anew, plan, ...anew],
  },
  { case: 'a new price is paid anew', tries: [lost, { priceId: newPrice.id }], writes: [...anew, plan, ...anew] },
])('$case', async ({ tries, writes, taken = 1 }) => {
  prices.push(newPrice);
  const { server, intents, openSheet, ...payments } = openPurchase();
  for (const { card, priceId, rules = [], fails = false, meanwhile } of tries) {
    if (meanwhile) Object.assign(intents[0]!, { status: meanwhile });
    const added = await Promise.all(
      rules.map(async rule => {
        const answer = await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(rule) });
        return (await answer.json()) as { id: number };
      }),
    );
    const purchase = act(openSheet(card, priceId));
    if (fails) await expect(purchase).rejects.toThrow();
    else await purchase;
    for (const { id } of added) await server.request(`/dev/rules?id=${id}`, { method: 'DELETE' });
  }
  prices.pop();

  const answer = await server.request('/dev/requests');
  const received = ((await answer.json()) as { method: string; path: string }[]).filter(({ method }) => method !== 'GET');
  expect(received.map(({ method, path }) => `${method} ${path}`)).toEqual(writes);
  expect(payments.taken()).toBe(taken);
});

test('two tabs in which the patient confirms at the same time pay once', async () => {
  const { openSheet, taken } = openPurchase();
  const tabs = [openSheet(), openSheet()];
  await act(() => Promise.all(tabs.map(confirm => confirm())));
  expect(taken()).toBe(1);
});
