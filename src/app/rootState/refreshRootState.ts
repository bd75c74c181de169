import { getStatusPageData } from '@/core/config/statusPage';
import { AsyncError } from '@/core/errors';
import type { AppActions } from '@/core/root/actions';
import { Status } from '@/core/root/status';
import { configureApi } from '@/core/server/api';
import { UnauthorizedError, UpgradeRequiredError } from '@/core/server/errors';
import analytics from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';

import { TransientLoadError } from './errors';
import { getRemoteConfig } from './loadRootState';
import { awaitsRestart } from './reducer';
import type { RootStore } from './store';
import { commonTraits } from './traits';
import { forceUpdateNeeded } from './versions';

/** Brings the app up to date each time the patient returns to it. They may be in the middle of something: what fails is only reported. */
export async function refreshRootState(store: RootStore, actions: AppActions) {
  const { dispatch } = store;
  const { appConfig, networkConfig, status, statusPageData: previous } = store.getState();
  if (awaitsRestart(store.getState())) return;
  if (appConfig) void getRemoteConfig(store); // for groups and shop, which an offline start leaves out
  try {
    if (appConfig && (await forceUpdateNeeded(store, appConfig))) return;
    const statusPageData = appConfig && (await getStatusPageData(appConfig.statusPage));

    const underMaintenance = statusPageData?.status === 'under_maintenance';
    const maintenanceEnded = previous?.status === 'under_maintenance' && !underMaintenance;
    if (!networkConfig || underMaintenance || (status !== Status.NORMAL && !maintenanceEnded)) {
      dispatch({ type: 'mergeState', statusPageData });
      return;
    }
    if (status === Status.NORMAL) dispatch({ type: 'setRefreshing' });
    const user = await actions.refreshUser(configureApi(networkConfig));
    analytics.identifyWithUpdatedUserAttr(String(user.id), commonTraits(user));
    dispatch({ type: 'mergeState', statusPageData });
  } catch (error) {
    if (error instanceof UnauthorizedError) actions.authenticationLost();
    else if (error instanceof UpgradeRequiredError) actions.upgradeRequired();
    else {
      reportError(new TransientLoadError(error), error instanceof AsyncError ? 'warn' : 'error');
      dispatch({ type: 'mergeState' }); // ends REFRESHING, so that the next return to the app tries again
    }
  }
}
