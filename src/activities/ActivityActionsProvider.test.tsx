import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { ActivitiesContextProvider } from '@/core/activities/activitiesContext';
import { useActivityActions } from '@/core/activities/activityActions';
import type { AppConfig } from '@/core/config/appConfig';
import { RootActionsContext, type AppActions } from '@/core/root/actions';
import { AppActionsContext, AppConfigContext, NetworkConfigContext, UserContext } from '@/core/root/contexts';
import type { NetworkConfig } from '@/core/server/api';
import { CurrentProtocolWeekKey } from '@/core/treatment/protocolWeek';
import type { User } from '@/core/user/user';

import { playServer } from '../../test/playServer';
import { exerciseActivity } from '../../test/samples';
import { ActivityActionsProvider, type TopNavigation } from './ActivityActionsProvider';

const rootActions = { escalateError: vi.fn(), refreshUserAndResetNavigation: vi.fn() };
const appActions = { refreshUser: async () => ({}) } as unknown as AppActions;

/** The navigators as the provider sees them: the flow "Exercise" in front, and perhaps a dialog over it. */
function signedIn(over: string[] = []) {
  const server = playServer();
  const network = { api_root: 'http://localhost:3000/web', authHeaders: server.signIn('today').authHeaders } as NetworkConfig;
  const topStack = { key: 'top', index: 1, routes: [{ key: 'home' }, { key: 'exercise' }] };
  const rootRoutes = ['Main', ...over].map(name => ({ name, key: name }));
  const root = { dispatch: vi.fn(), getState: () => ({ key: 'root', index: rootRoutes.length - 1, routes: rootRoutes }) };
  const navigation = {
    dispatch: vi.fn(),
    getState: () => ({ routes: [{ name: 'Top', state: topStack }] }),
    getParent: () => root,
  };
  const user = { id: server.world.byEmail('today@example.com')?.user.id, patient_profile: { country: 'Sweden' } } as User;
  const queries = new QueryClient();

  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queries}>
      <AppConfigContext value={{ locale: 'sv-SE', market: 'SE' } as AppConfig}>
        <NetworkConfigContext value={network}>
          <UserContext value={user}>
            <RootActionsContext value={rootActions}>
              <AppActionsContext value={appActions}>
                <ActivitiesContextProvider>
                  <ActivityActionsProvider navigation={navigation as unknown as TopNavigation}>{children}</ActivityActionsProvider>
                </ActivitiesContextProvider>
              </AppActionsContext>
            </RootActionsContext>
          </UserContext>
        </NetworkConfigContext>
      </AppConfigContext>
    </QueryClientProvider>
  );
  const { result } = renderHook(useActivityActions, { wrapper });
  return { server, queries, navigation, root, actions: () => result.current };
}

test('a finished flow gives way to the thanks, and its open question with it', async () => {
  const { navigation, root, actions } = signedIn(['GenericDialog']);

  act(() => actions().onActivityCompleted('LEGACY_payment', 'PaymentCompleted', undefined, 'exercise'));

  expect(root.dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'POP', source: 'GenericDialog', target: 'root' }));
  expect(navigation.dispatch).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'REPLACE',
      source: 'exercise',
      target: 'top',
      payload: { name: 'ConfirmationPopup', params: { analyticsScreenName: 'PaymentCompleted', activityType: 'attestation_form' } },
    }),
  );
});

test('a completion that comes after the patient has left replaces nothing and fetches the lists until they come', async () => {
  const { server, navigation, actions } = signedIn();
  await waitFor(() => expect(server.received('GET activities/current')).toHaveLength(1));

  server.answer('GET activities/current', 500);
  act(() => actions().onActivityCompleted('exercise', 'ExerciseCompleted', undefined, 'an earlier flow'));

  await waitFor(() => expect(actions().listNeedsReloading).toBe(true));
  expect(server.received('GET activities/current')).toHaveLength(2);
  expect(navigation.dispatch).not.toHaveBeenCalled();
});

test.each([
  ['the plan opens with the week that is known when it is pressed', false],
  ['the library belongs to no week', true],
])('an exercise of %s', (_rule, libraryItem) => {
  const { queries, navigation, actions } = signedIn();
  const { onPressActivityItem } = actions();
  queries.setQueryData([CurrentProtocolWeekKey], { id: 1, week_number: 2, start_date: '2026-01-01' });

  act(() => onPressActivityItem(exerciseActivity(), { libraryItem, missedExercises: false, locked: false, selfcarePolling: false }));

  const opened = JSON.stringify(navigation.dispatch.mock.lastCall);
  expect(opened).toContain('"screen":"Exercise"');
  expect(opened.includes('"weekNumber":2')).toBe(!libraryItem);
});
