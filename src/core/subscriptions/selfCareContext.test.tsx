import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { useMemo, useState, type PropsWithChildren } from 'react';

import { ActivitiesContextProvider } from '../activities/activitiesContext';
import type { AppConfig } from '../config/appConfig';
import { RootActionsContext, type AppActions } from '../root/actions';
import { AppActionsContext, AppConfigContext, NetworkConfigContext, UserContext } from '../root/contexts';
import type { NetworkConfig } from '../server/api';
import type { SubscriptionStatus, User } from '../user/user';
import { SelfCareContextProvider, useSelfCareContext } from './selfCareContext';
import { transformedSubscription } from './subscription';

const price = { id: 'month', unit_amount: 19_900, metadata: {}, recurring: { interval: 'month' } };
const paid = {
  id: 'sub_1',
  status: 'active',
  current_period_start: 1,
  current_period_end: 2,
  cancel_at_period_end: false,
  items: { data: [{ id: 'si_1', price }] },
};
const lists = { activities: [], yesterdays_exercises: [], todays_exercises: [], health_questionnaires: [] };

const recordWith = (id: string | null, status: SubscriptionStatus | null) =>
  ({ id: 3, patient_profile: { stripe_subscription_id: id, stripe_subscription_status: status } }) as User;

/** The service hears of the payment with the given refresh of the patient's record. */
function openAfterPayment(
  hearsAtRefresh: number,
  { first = recordWith('sub_1', 'incomplete'), isProviderDown = false, list = [paid] } = {},
) {
  const fetched: string[] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    const { pathname } = new URL(address);
    fetched.push(pathname);
    if (!pathname.includes('stripe')) return Response.json(lists);
    if (pathname.endsWith(paid.id)) return Response.json({ ...paid, ...list[0], cancel_at_period_end: true });
    return isProviderDown ? Response.json({}, { status: 500 }) : Response.json({ has_more: false, data: list });
  });
  let refreshes = 0;
  const queryClient = new QueryClient();
  const rootActions = { escalateError: vi.fn(), refreshUserAndResetNavigation: vi.fn() };
  const network = { api_root: 'https://server.test/web' } as NetworkConfig;
  const appConfig = {} as AppConfig;

  function SignedIn({ children }: PropsWithChildren) {
    const [user, setUser] = useState(first);
    const appActions = useMemo(() => {
      const refreshUser = async () => {
        refreshes += 1;
        if (refreshes === hearsAtRefresh) setUser(recordWith('sub_1', 'active'));
      };
      return { refreshUser } as unknown as AppActions;
    }, []);
    return (
      <QueryClientProvider client={queryClient}>
        <AppConfigContext value={appConfig}>
          <NetworkConfigContext value={network}>
            <AppActionsContext value={appActions}>
              <RootActionsContext value={rootActions}>
                <UserContext value={user}>
                  <ActivitiesContextProvider>
                    <SelfCareContextProvider>{children}</SelfCareContextProvider>
                  </ActivitiesContextProvider>
                </UserContext>
              </RootActionsContext>
            </AppActionsContext>
          </NetworkConfigContext>
        </AppConfigContext>
      </QueryClientProvider>
    );
  }
  const { result } = renderHook(useSelfCareContext, { wrapper: SignedIn });
  return {
    pass: (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1_000)),
    planState: () => result.current.planState,
    plan: () => result.current.selfCareSubscription,
    cancel: () => act(() => result.current.cancelSelfCareSubscription(paid.id)),
    payFor: (plan?: typeof paid) => act(() => result.current.onPlanPaid(plan && transformedSubscription.parse(plan))),
    letProviderAnswer: () => (isProviderDown = false),
    refreshes: () => refreshes,
    fetches: (part: string) => fetched.filter(path => path.includes(part)).length,
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  return () => void vi.useRealTimers();
});

test('what a payment unlocks is fetched as soon as the service has heard of it, however late', async () => {
  const patient = openAfterPayment(5);
  await patient.pass(92);
  expect(patient.planState()).toBe('waits');
  expect(patient.fetches('activities')).toBe(1);

  await patient.pass(2);
  expect(patient.planState()).toBe('runs');
  expect(patient.fetches('activities')).toBe(2);
  await patient.pass(600);
  expect(patient.refreshes()).toBe(5);
});

test.each([
  ['it answers', false],
  ['the invoice is paid', true],
])('a failure that the payment provider could not confirm stands only until %s', async (_, isPaid) => {
  const patient = openAfterPayment(Infinity, { isProviderDown: true });
  await patient.pass(2);
  expect(patient.planState()).toBe('failed');
  if (isPaid) {
    patient.payFor();
    expect(patient.planState()).toBe('none');
  }
  patient.letProviderAnswer();
  await patient.pass(2);
  expect(patient.planState()).toBe('waits');
});

test.each([
  ['lacks the plan', []],
  ['shows it unpaid', [{ ...paid, status: 'incomplete' }]],
])('a payment counts at once, but not for good, while the list %s', async (_, list) => {
  const patient = openAfterPayment(Infinity, { list });
  await patient.pass(2);
  expect(patient.planState()).toBe('failed');
  patient.payFor(paid);
  await patient.pass(50);
  expect(patient.planState()).toBe('waits');
  await patient.cancel();
  await patient.pass(1);
  expect(patient.plan()).toMatchObject({ cancel_at_period_end: true });
  await patient.pass(50);
  expect(patient.planState()).toBe('failed');
});

test('a change of plan counts as soon as it is paid, although the list could not be fetched since', async () => {
  const patient = openAfterPayment(Infinity, { first: recordWith('sub_1', 'active') });
  await patient.pass(2);
  patient.payFor({ ...paid, items: { data: [{ id: 'si_1', price: { ...price, id: 'year' } }] } });
  await patient.pass(1);
  expect(patient.plan()).toMatchObject({ priceId: 'year' });
});

test('nothing is asked for a patient who never had a subscription', async () => {
  const patient = openAfterPayment(Infinity, { first: recordWith(null, null) });
  await patient.pass(60);
  expect([patient.fetches('stripe'), patient.refreshes(), patient.planState()]).toEqual([0, 0, 'none']);
});
