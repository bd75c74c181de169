import type { AppConfig } from '@/core/config/appConfig';
import { Status } from '@/core/root/status';

import { reducer, type RootAction } from './reducer';

const ready = { remoteConfig: {}, appConfig: {} as AppConfig, user: null, networkConfig: null };
const versions = { latestVersion: '9.0.0', currentVersion: '3.0.0', needsUpdate: true };
const maintenance = { status: 'under_maintenance', incidents: [] } as const;
const merge = (fields: object): RootAction => ({ type: 'mergeState', ...fields });

test.each([
  ['the store answers after the update screen has come', Status.FORCE_UPDATE, merge({ versionInformation: versions }), Status.FORCE_UPDATE],
  ['the account is fetched after the update screen has come', Status.FORCE_UPDATE, merge({ user: null }), Status.FORCE_UPDATE],
  ['the server accepts the app again', Status.FORCE_UPDATE, merge({ statusPageData: undefined }), Status.NORMAL],
  ['anything comes after a crash', Status.FATAL_ERROR, merge({ user: null, statusPageData: maintenance }), Status.FATAL_ERROR],
  [
    'a refresh ends after the sign-in was lost',
    Status.AUTHENTICATION_LOST,
    merge({ statusPageData: undefined }),
    Status.AUTHENTICATION_LOST,
  ],
  ['the app turns out too old after logging out', Status.RESET, { type: 'setForceUpdate' } as const, Status.RESET],
  ['the restart after logging out fails', Status.RESET, { type: 'setFatalError' } as const, Status.FATAL_ERROR],
  ['maintenance begins', Status.NORMAL, merge({ statusPageData: maintenance }), Status.UNDER_MAINTENANCE],
  ['maintenance ends', Status.UNDER_MAINTENANCE, merge({ statusPageData: undefined }), Status.NORMAL],
  ['the account has been fetched again', Status.REFRESHING, merge({ user: null }), Status.NORMAL],
  ['a second load begins', Status.REFRESHING, { type: 'setLoading' } as const, Status.REFRESHING],
  ['a refresh begins during the load', Status.LOADING, { type: 'setRefreshing' } as const, Status.LOADING],
])('%s', (_what, before, action, after) => {
  expect(reducer({ ...ready, status: before }, action).status).toBe(after);
});
