import { act, renderHook } from '@testing-library/react';

import { configureApi, type AppInfoHeaders } from '@/core/server/api';
import { putCard } from '@/platform/cards/mountedField';

import { catchUp } from '../../server/common/account.ts';
import { promotionCodes } from '../../server/data/prices.ts';
import { playServer } from '../../test/playServer';
import { useSelfCarePayment } from './useSelfCarePayment';

interface Try {
  priceId?: string;
  card?: string;
  /** A promotion code. */
  code?: string;
  /** What becomes of some calls of this try. */
  rules?: { method: string; path: string; status?: number; answer?: object; disconnect?: boolean; after?: boolean; times?: number }[];
  fails?: boolean;
  /** The service hears of the payment before the next try. */
  isHeard?: boolean;
  /** The plan ends with what is paid, unless the next try lets it go on. */
  isCancelled?: boolean;
}

const month = 'price_selfcare_month';
const year = 'price_selfcare_year';
const declined = '4000000000000002';

/** The money is taken, and the connection is gone. */
const unheard: Try = {
  rules: [
    { method: 'POST', path: '/card/confirm_payment', after: true, disconnect: true, times: 0 },
    { method: 'GET', path: '/card/payment_intents/*', disconnect: true, times: 0 },
  ],
  fails: true,
};

const unpaid = {
  id: 'sub_1',
  status: 'incomplete',
  current_period_start: 0,
  current_period_end: 0,
  cancel_at_period_end: false,
  items: { data: [{ id: 'si_1', price: { id: month, unit_amount: 19_900, metadata: {}, recurring: null } }] },
};

const customer = 'POST /web/stripe/customer';
const subscribe = 'POST /web/stripe/subscriptions';
const pay = 'POST /card/confirm_payment';
const saveCard = ['POST /card/tokens', 'POST /card/payment_methods', 'POST /web/stripe/payment_methods/attach', customer];

beforeEach(() => {
  // Ten seconds pass in one, so that nobody waits for what a bad connection takes.
  const fast = setInterval(() => vi.advanceTimersByTime(1_000), 100);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  return () => {
    clearInterval(fast);
    vi.useRealTimers();
  };
});

test.each<{ case: string; tries: Try[]; writes: string[]; paid: string[] }>([
  { case: 'a first purchase', tries: [{}], writes: [customer, subscribe, pay, customer], paid: [month] },
  { case: 'a code that takes off everything', tries: [{ code: 'FREE' }], writes: [customer, subscribe, ...saveCard], paid: [] },
  {
    case: 'a second card after a refused one',
    tries: [{ card: declined, fails: true }, {}],
    writes: [customer, subscribe, pay, pay, customer], // the same payment: its bank may still ask the patient
    paid: [month],
  },
  {
    case: 'another price after a refused card',
    tries: [{ card: declined, fails: true }, { priceId: year }],
    writes: [customer, subscribe, pay, 'DELETE', subscribe, pay, customer],
    paid: [year],
  },
  {
    case: 'a code after a refused card',
    tries: [{ card: declined, fails: true }, { code: 'TWENTY' }],
    writes: [customer, subscribe, pay, 'DELETE', subscribe, pay, customer],
    paid: [month],
  },
  {
    case: 'a payment of which nobody heard, and Pay again',
    tries: [unheard, {}],
    writes: [customer, subscribe, pay, ...saveCard],
    paid: [month],
  },
  {
    case: 'a payment that is approved while Pay is pressed again',
    tries: [unheard, { rules: [{ method: 'GET', path: '/web/stripe/subscriptions', answer: { has_more: false, data: [unpaid] } }] }],
    writes: [customer, subscribe, pay, ...saveCard],
    paid: [month],
  },
  {
    case: 'a first purchase after a plan in a state that the app does not know',
    tries: [
      {
        rules: [{ method: 'GET', path: '/web/stripe/subscriptions', answer: { has_more: false, data: [{ ...unpaid, status: 'paused' }] } }],
      },
    ],
    writes: [customer, subscribe, pay, customer],
    paid: [month],
  },
  {
    case: 'a payment of which nobody heard, and Pay for another price',
    tries: [unheard, { priceId: year }],
    writes: [customer, subscribe, pay, ...saveCard, 'PUT /web/stripe/change_subscription', pay],
    paid: [month, year],
  },
  {
    case: 'a payment of which the service heard first, and Pay for another price',
    tries: [{ ...unheard, isHeard: true }, { priceId: year }],
    writes: [customer, subscribe, pay, ...saveCard, 'PUT /web/stripe/change_subscription', pay],
    paid: [month, year],
  },
  {
    case: 'a plan that was cancelled, and the same again',
    tries: [{ isCancelled: true }, {}],
    writes: [customer, subscribe, pay, customer, ...saveCard, 'PUT /web/stripe/change_subscription'],
    paid: [month],
  },
  {
    case: 'a paying card that cannot be kept',
    tries: [
      {
        rules: [
          { method: 'POST', path: '/web/stripe/customer', answer: {} },
          { method: 'POST', path: '/web/stripe/customer', status: 500, times: 0 },
        ],
      },
    ],
    writes: [customer, subscribe, pay, customer, customer],
    paid: [month],
  },
  {
    case: 'subscriptions that cannot be read, and Pay again',
    tries: [{ rules: [{ method: 'GET', path: '/web/stripe/subscriptions', status: 500 }], fails: true }, {}],
    writes: [customer, subscribe, pay, customer],
    paid: [month],
  },
])('$case', async ({ tries, writes, paid }) => {
  const server = playServer();
  const root = 'http://localhost:3000/web';
  const { authHeaders } = server.signIn('offer');
  const api = configureApi({ api_root: root, api_v2_root: root, auth_api_root: root, appInfoHeaders: {} as AppInfoHeaders, authHeaders });
  const account = server.world.byEmail('offer@example.com');
  if (!account) throw new Error('no such patient');
  const { result } = renderHook(useSelfCarePayment);

  for (const {
    priceId = month,
    card = '4242424242424242',
    code,
    rules = [],
    fails = false,
    isHeard = false,
    isCancelled = false,
  } of tries) {
    const added = await Promise.all(
      rules.map(async rule => {
        const answer = await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(rule) });
        return (await answer.json()) as { id: number };
      }),
    );
    putCard({ number: card, exp_month: 12, exp_year: 2099, cvc: '123' });
    const user = structuredClone(account.user) as never;
    const promo = promotionCodes.find(one => one.code === code);
    const purchase = act(() => result.current.saveCreditCardInfoAndCreateSubscription({ api, user, priceId, promo }));
    if (fails) await expect(purchase).rejects.toThrow();
    else await purchase;
    for (const { id } of added) await server.request(`/dev/rules?id=${id}`, { method: 'DELETE' });
    if (isHeard) catchUp(account, 0);
    if (isCancelled) Object.assign(account.payments.subscriptions[0] ?? {}, { cancel_at_period_end: true });
  }

  const answer = await server.request('/dev/requests');
  const received = ((await answer.json()) as { method: string; path: string }[]).filter(({ method }) => method !== 'GET');
  expect(received.map(({ method, path }) => (method === 'DELETE' ? method : `${method} ${path}`))).toEqual(writes);
  expect(account.payments.invoices.filter(({ status, total }) => status === 'paid' && total > 0)).toHaveLength(paid.length);
  if (paid.length)
    expect(account.payments.subscriptions[0]).toMatchObject({
      status: 'active',
      cancel_at_period_end: false,
      items: { data: [{ price: { id: paid.at(-1) } }] },
    });
});
