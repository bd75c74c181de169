import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { answer, api, calls } from '../../../test/plainApi.ts';
import type { AppConfig } from '../config/appConfig';
import { RootActionsContext } from '../root/actions';
import { AppConfigContext, NetworkConfigContext, UserContext } from '../root/contexts';
import type { NetworkConfig } from '../server/api';
import analytics from '../telemetry/analytics';
import type { User } from '../user/user';
import { ActivityActionsContext, type ActivityActions } from './activityActions';
import { completeActivityHelper, useCompleteActivity } from './useCompleteActivity';

test('activities are completed where their type belongs', async () => {
  answer({});
  await completeActivityHelper(api, 3, { id: 7, type: 'functional_test' }, { functionality: { repetitions: 4 } });
  await completeActivityHelper(api, 3, { id: 7, type: 'exercise' });
  expect(calls()).toEqual(['PUT patients/3/activities/7', 'PUT patients/3/exercises/7']);
});

test('the patient is thanked once all is saved; until then the flow stays', async () => {
  answer({}, 500, {});
  const escalateError = vi.fn();
  const onActivityCompleted = vi.fn();
  const track = vi.spyOn(analytics, 'track');
  const queries = new QueryClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <AppConfigContext value={{} as AppConfig}>
      <NetworkConfigContext value={{ api_root: 'https://server.test/web' } as NetworkConfig}>
        <UserContext value={{ id: 3 } as User}>
          <RootActionsContext value={{ escalateError, refreshUserAndResetNavigation: vi.fn() }}>
            <ActivityActionsContext value={{ onActivityCompleted } as unknown as ActivityActions}>
              <QueryClientProvider client={queries}>{children}</QueryClientProvider>
            </ActivityActionsContext>
          </RootActionsContext>
        </UserContext>
      </NetworkConfigContext>
    </AppConfigContext>
  );
  const { current: complete } = renderHook(() => useCompleteActivity('the flow'), { wrapper }).result;
  const report = { activity: { id: 7, type: 'w1_health_report' }, analyticsScreenName: 'Outro' } as const;
  const saveConsents = vi.fn().mockRejectedValueOnce(new Error('no connection')).mockResolvedValue(undefined);
  const save = (send: () => Promise<unknown>) => Promise.all([saveConsents(), send()]);

  expect(await complete({ ...report, save })).toBe(false); // the consents fail
  expect(await complete({ ...report, save })).toBe(false); // the report fails
  expect(escalateError).toHaveBeenCalledTimes(2);
  expect(track).not.toHaveBeenCalled();
  expect(onActivityCompleted).not.toHaveBeenCalled();

  expect(await complete({ ...report, save })).toBe(true);
  expect(track).toHaveBeenCalledExactlyOnceWith('Activity Completed', { activity_id: 7, activity_type: 'W1_HEALTH' });
  expect(onActivityCompleted).toHaveBeenCalledExactlyOnceWith('w1_health_report', 'Outro', undefined, 'the flow', report.activity);
});
