import { fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';

import { openApp } from '../../../../test/openApp';
import { playServer } from '../../../../test/playServer';

beforeEach(() => void vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' }));
afterEach(() => vi.unstubAllGlobals());

const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
const trial = { status: 'active', is_free_trial: true, started_on: inDays(-4), expires_on: inDays(3), subscription_plan: { id: 4 } };
const upcoming_subscription_plan = { id: 5, cost_cents: 8900 };
const paid = { ...trial, is_free_trial: false, upcoming_subscription_plan };

const open = async (plan: object, name = 'us') => {
  const server = playServer({ 'GET subscriptions/current': plan });
  const patient = await openApp(server, name, 'Settings', { screen: 'SubscriptionSettings' });
  return { server, patient, card: (await screen.findByText('Billing details')).parentElement?.textContent ?? '' };
};

const cancel = 'Cancel subscription';
const activate = 'Activate subscription';

test.each([
  [
    'a trial with a discount',
    { ...trial, upcoming_subscription_plan, accumulated_discount_cents: 4450 },
    ['$44.50', '$89.00/month', cancel],
  ],
  ['a trial without one', { ...trial, upcoming_subscription_plan }, ['3 days left'], [cancel, '$']],
  ['a cancelled trial', { ...trial, status: 'inactive' }, ['until the end of your free trial', activate]],
  ['a trial that is over', { ...trial, expires_on: inDays(-1) }, ['has expired', 'Upgrade your plan'], [activate, cancel], 'us-trial'],
  [
    'a trial that is over, but paid for',
    { ...trial, upcoming_subscription_plan, expires_on: inDays(-1) },
    ['$89.00/month'],
    ['has expired', activate, cancel],
  ],
  ['a paid plan', paid, ['$89.00/month', dayjs(inDays(3)).format('MMMM DD, YYYY'), cancel]],
  ['a paid plan that does not go on', { ...paid, upcoming_subscription_plan: null }, [cancel], ['$']],
  ['a cancelled plan that is over', { ...paid, status: 'inactive', expires_on: inDays(-1) }, ['has expired', activate]],
  ['a deleted plan', { ...paid, status: 'deleted' }, [], [activate, cancel, '$']],
])('%s tells what it costs and what can be done', async (_name, plan, shown: string[], absent: string[] = [], patient?: string) => {
  const { card } = await open(plan, patient);
  for (const text of shown) expect(card).toContain(text);
  for (const text of absent) expect(card).not.toContain(text);
});

test.each([
  ['the plan after it', { ...trial, upcoming_subscription_plan }, 5],
  ['its own where none follows', trial, 4],
])('a cancelled trial goes on with %s', async (_name, plan, subscription_plan_id) => {
  const { server, patient } = await open({ ...plan, status: 'inactive' });
  await patient.press(activate);
  await patient.press('Yes');
  await waitFor(() => expect(server.received('PUT subscriptions/activate').at(-1)?.body).toEqual({ subscription_plan_id }));
});

test('a trial that ends while the app rests is over when the patient returns', async () => {
  await open({ ...trial, upcoming_subscription_plan }, 'us-trial');
  vi.useFakeTimers({ toFake: ['Date'], now: dayjs().add(5, 'day').valueOf() });
  fireEvent(document, new Event('visibilitychange'));
  const box = screen.getByTestId('freeTrialBox');
  await waitFor(() => expect(box.textContent).toContain('has expired')).finally(() => vi.useRealTimers());
});
