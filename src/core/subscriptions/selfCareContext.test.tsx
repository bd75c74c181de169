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
function openAfterPayment(hearsAtRefresh: number, first = recordWith('sub_1', 'incomplete')) {
  const fetched: string[] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    const { pathname } = new URL(address);
    fetched.push(pathname);
    return Response.json(pathname.includes('stripe') ? { has_more: false, data: [paid] } : lists);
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
  const { result, unmount } = renderHook(useSelfCareContext, { wrapper: SignedIn });
  return {
    pass: (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1_000)),
    isWaiting: () => result.current.waitingForWebHook,
    returnToToday: () => act(() => result.current.waitForWebHook()),
    refreshes: () => refreshes,
    fetches: (part: string) => fetched.filter(path => path.includes(part)).length,
    signOut: unmount,
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  return () => void vi.useRealTimers();
});

test('what a payment unlocks is fetched as soon as the service has heard of it', async () => {
  const patient = openAfterPayment(2);
  await patient.pass(5);
  expect(patient.isWaiting()).toBe(true);
  expect(patient.fetches('activities')).toBe(1);

  await patient.pass(2);
  expect(patient.isWaiting()).toBe(false);
  expect(patient.fetches('activities')).toBe(2);
  await patient.pass(60);
  expect(patient.refreshes()).toBe(2);
});

test('a service that does not hear is asked for 15 seconds, again after each return to Today, and never after the sign-out', async () => {
  const patient = openAfterPayment(Infinity);
  await patient.pass(60);
  expect(patient.refreshes()).toBe(5);
  expect(patient.isWaiting()).toBe(true);

  patient.returnToToday();
  await patient.pass(4);
  patient.signOut();
  await patient.pass(60);
  expect(patient.refreshes()).toBe(6);
});

test('nothing is asked for a patient who never had a subscription', async () => {
  const patient = openAfterPayment(Infinity, recordWith(null, null));
  patient.returnToToday();
  await patient.pass(60);
  expect([patient.fetches('stripe'), patient.refreshes(), patient.isWaiting()]).toEqual([0, 0, false]);
});
