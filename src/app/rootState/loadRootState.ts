import { getAppConfig, type AppConfig } from '@/core/config/appConfig';
import { isSelectableMarket } from '@/core/config/markets';
import { holdsValues, initializeRemoteConfig, loadRemoteConfig } from '@/core/config/remoteConfig';
import { getStatusPageData } from '@/core/config/statusPage';
import { AsyncError } from '@/core/errors';
import { Optimizely } from '@/core/experiments/experiments';
import type { AppActions } from '@/core/root/actions';
import { Status } from '@/core/root/status';
import { configureApi, type NetworkConfig } from '@/core/server/api';
import { UnauthorizedError, UpgradeRequiredError } from '@/core/server/errors';
import { signOutOfPageLeftOpen } from '@/core/session/pageSignIn';
import { getStorageValue } from '@/core/storage/storage';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError, setErrorReportingUser } from '@/core/telemetry/trace';
import { fetchUser } from '@/core/user/requests';
import { loadTexts } from '@/localisation/tables';

import { adoptConfig } from './adoptConfig';
import { getNetworkConfig } from './appActions';
import { TransientLoadError } from './errors';
import type { RootStore } from './store';
import { commonTraits } from './traits';
import { forceUpdateNeeded, getVersionInformation } from './versions';

/** The remote values, if they are known. While there are none, each call tries to fetch them. */
export async function getRemoteConfig({ dispatch, getState }: RootStore) {
  const known = getState().remoteConfig;
  if (holdsValues(known)) return known;
  const remoteConfig = await loadRemoteConfig();
  dispatch({ type: 'mergeState', remoteConfig });
  return remoteConfig;
}

/** Starts a step early. Its failure counts only where the step is awaited. */
function inBackground<T>(step: Promise<T>) {
  step.catch(() => {});
  return step;
}

/** Loads all that the first screen needs, at the start and when the patient tries again. */
export async function loadRootState(store: RootStore, actions: AppActions) {
  const { dispatch, getState } = store;
  const { status } = getState();
  if (status >= Status.NORMAL) return;

  let appConfig: AppConfig | undefined;
  let networkConfig: NetworkConfig | null | undefined;
  try {
    if (status < Status.LOADING) {
      signOutOfPageLeftOpen().catch((error: unknown) => reportError(error, 'warn'));
      await initializeRemoteConfig();
    }
    dispatch({ type: 'setLoading' });
    const remoteConfig = getRemoteConfig(store);
    const selectedMarket = await getStorageValue('SELECTED_MARKET');
    const authHeaders = await getStorageValue('AUTHENTICATION_HEADERS');
    // On a slow connection each request takes long, so these begin early. The remote values can only change the market, and all markets of
    // a build have the same status page. Account and texts are fetched for the market that is most likely.
    const likelyConfig = await getAppConfig(selectedMarket);
    const statusPage = inBackground(getStatusPageData(likelyConfig.statusPage));
    const userOf = (config: AppConfig) => authHeaders && inBackground(fetchUser(configureApi(getNetworkConfig(config, authHeaders))));
    const likelyUser = userOf(likelyConfig);
    const wordsOf = ({ locale }: AppConfig) => inBackground(loadTexts(locale, { signedIn: Boolean(authHeaders) }));
    void wordsOf(likelyConfig);
    // Browsers run the code of a module at its first import: now, while the answers are on their way.
    setTimeout(() => void import('../navigation/RootNavigator'));

    const { geo_market } = await remoteConfig;
    appConfig = await getAppConfig(selectedMarket ?? (isSelectableMarket(geo_market) ? geo_market : undefined));
    adoptConfig(appConfig);
    const texts = wordsOf(appConfig);
    const statusPageData = await statusPage;
    void getVersionInformation(store, appConfig.market);

    networkConfig = authHeaders ? getNetworkConfig(appConfig, authHeaders) : null;
    const underMaintenance = statusPageData?.status === 'under_maintenance';
    const user =
      networkConfig && !underMaintenance ? await (appConfig.market === likelyConfig.market ? likelyUser : userOf(appConfig)) : null;
    if (!networkConfig) analytics.track(AnalyticEvents.SETTINGS.MARKET_SETTING, { market: appConfig.market });

    await Optimizely.setUserAttributes({ market: appConfig.market, userId: user?.id, createdAt: user?.created_at });
    if (user) {
      analytics.identifyWithUpdatedUserAttr(String(user.id), { ...commonTraits(user), codePushVersion: null });
      setErrorReportingUser(user);
    }
    await texts;
    dispatch({ type: 'mergeState', appConfig, networkConfig, user, statusPageData });
    await forceUpdateNeeded(store, appConfig);
  } catch (error) {
    // Despite the failure: the alerts and screens that follow need the patient's language, and `authenticationLost` needs the sign-in.
    if (appConfig) dispatch({ type: 'mergeState', appConfig, networkConfig });
    if (error instanceof UpgradeRequiredError) {
      actions.upgradeRequired();
    } else if (error instanceof UnauthorizedError) {
      actions.authenticationLost();
    } else if (error instanceof AsyncError) {
      reportError(new TransientLoadError(error), 'warn');
      dispatch({ type: 'setTransientLoadError' });
    } else {
      actions.fatalError('actions.loadRootState', error);
    }
  }
}
