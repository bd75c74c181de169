import { getAppConfig, type AppConfig } from '@/core/config/appConfig';
import { isSelectableMarket } from '@/core/config/markets';
import { isTransient } from '@/core/errors';
import { Optimizely } from '@/core/experiments/experiments';
import type { AppActions } from '@/core/root/actions';
import { endRegistration, registerDevice } from '@/core/push/registration';
import { configureApi, type NetworkConfig } from '@/core/server/api';
import { deleteSession, getUidFromAuthorization } from '@/core/session/requests';
import { clearStorage, getStorageValue, removeStorageValue, setStorageValue } from '@/core/storage/storage';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError, setErrorReportingUser } from '@/core/telemetry/trace';
import { fetchUser } from '@/core/user/requests';
import { getUserMarket } from '@/core/user/rules';
import { loadTexts } from '@/localisation/tables';
import { notifications } from '@/platform/notifications';

import { adoptConfig } from './adoptConfig';
import { FatalError } from './errors';
import { createNewestRecord } from './newestRecord';
import { releaseDevice } from './releaseDevice';
import type { RootStore } from './store';
import { commonTraits } from './traits';

export const getNetworkConfig = (
  { appInfoHeaders, api_root, auth_api_root, api_v2_root }: Omit<NetworkConfig, 'authHeaders'>,
  authHeaders: NetworkConfig['authHeaders'],
): NetworkConfig => ({ authHeaders, appInfoHeaders, api_root, auth_api_root, api_v2_root });

/** The patient's id. From a damaged token it is "unknown": whoever signs in next then counts as somebody else. */
function ownerOf(authorization: string): string {
  const unknown = 'unknown';
  try {
    return getUidFromAuthorization(authorization) || unknown;
  } catch {
    return unknown;
  }
}

/** The operations that change the root state, bound to one store. */
export function createAppActions(store: RootStore): AppActions {
  const { dispatch, getState } = store;

  function fatalError(place: string, error: unknown) {
    reportError(new FatalError(place, error), 'fatal');
    dispatch({ type: 'setFatalError' });
  }

  async function orFatal(place: string, steps: () => Promise<void>, isForCaller: (error: unknown) => boolean = () => false) {
    try {
      await steps();
    } catch (error) {
      if (isForCaller(error)) throw error;
      fatalError(place, error);
    }
  }

  let lastChoice = 0;
  /**
   * Loads the texts of a chosen language. This must come before the choice is stored and merged, since the merge switches the language at
   * once. Gives false when the patient has made another choice meanwhile.
   */
  async function wordsOf({ locale }: AppConfig) {
    const choice = ++lastChoice;
    await loadTexts(locale, { signedIn: Boolean(getState().user) });
    return choice === lastChoice;
  }
  let marketChange: Promise<unknown> | undefined;

  /** True from the moment at which the sign-in ends: requests that are still under way may then be refused, which means nothing. */
  let signInHasEnded = false;

  /** Nothing of the last patient meets the next one. */
  const forgetPatient = async () => {
    await Promise.all([clearStorage(), releaseDevice()]);
  };

  const endSignIn = () =>
    orFatal('actions.reset', async () => {
      signInHasEnded = true;
      analytics.reset();
      await forgetPatient();
      notifications.setBadge(0);
      dispatch({ type: 'setReset' });
    });

  async function leave(...[authApi, authHeaders]: Parameters<AppActions['logout']>) {
    signInHasEnded = true;
    const { networkConfig, user } = getState();
    const api = networkConfig && configureApi(networkConfig);
    // Before the sign-out: afterwards the service would refuse it, and go on sending the patient's messages to this phone.
    if (api) await endRegistration(api);
    try {
      const refreshToken = authApi && authHeaders && (await getStorageValue('REFRESH_TOKEN'));
      if (refreshToken) await deleteSession(authApi, authHeaders.Authorization.replace(/^JWT /, ''), refreshToken);
    } catch (error) {
      signInHasEnded = false;
      if (api && user) registerDevice(api, user.id).catch((failure: unknown) => reportError(failure, 'warn'));
      throw error;
    }
    await endSignIn();
  }

  /** A second press on "Log out" waits for the first one: if it were sent and failed, it would register the device again. */
  let leaving: Promise<void> | undefined;

  const record = createNewestRecord(getState);

  return {
    changeMarket: market =>
      (marketChange = orFatal(
        'actions.changeMarket',
        async () => {
          const appConfig = await getAppConfig(market, { withStoredLocale: false });
          if (!(await wordsOf(appConfig))) return;
          await removeStorageValue('SELECTED_LOCALE');
          if (isSelectableMarket(market)) await setStorageValue('SELECTED_MARKET', market);
          adoptConfig(appConfig);
          dispatch({ type: 'mergeState', appConfig });
          analytics.track(AnalyticEvents.SETTINGS.MARKET_SETTING, { market });
          await Optimizely.setUserAttributes({ market });
        },
        isTransient, // the words of the new language could not be fetched
      )),

    changeLocale: locale =>
      orFatal(
        'actions.changeLocale',
        async () => {
          await marketChange?.catch(() => {}); // the country that was chosen just before stands, too
          const appConfig = { ...(await getAppConfig(getState().appConfig?.market)), locale };
          if (!(await wordsOf(appConfig))) return;
          await setStorageValue('SELECTED_LOCALE', locale);
          dispatch({ type: 'mergeState', appConfig });
        },
        isTransient, // the words of the new language could not be fetched
      ),

    async authenticate(roots, { authHeaders, refreshToken }, identify = true) {
      const api = configureApi(getNetworkConfig(roots, authHeaders));
      const user = await fetchUser(api);
      const former = getState().user;
      const isChange = Boolean(former && former.id !== user.id);
      if (isChange) {
        analytics.reset();
        await forgetPatient();
      }
      setErrorReportingUser(user);
      const market = getUserMarket(user);
      if (identify) analytics.identifyWithUpdatedUserAttr(String(user.id), { ...commonTraits(user), entryPoint: 'mobile-app', market });

      const lostUid = await getStorageValue('AUTHENTICATION_LOST_UID');
      if (lostUid) {
        if (lostUid !== getUidFromAuthorization(authHeaders.Authorization)) await forgetPatient();
        await removeStorageValue('AUTHENTICATION_LOST_UID');
      }
      await setStorageValue('AUTHENTICATION_HEADERS', authHeaders);
      await setStorageValue('REFRESH_TOKEN', refreshToken);
      if (market !== getState().appConfig?.market) await removeStorageValue('SELECTED_LOCALE'); // chosen for another country
      if (isSelectableMarket(market)) await setStorageValue('SELECTED_MARKET', market);
      if (isChange) {
        // Somebody else had signed in before, but their first page never came. The app starts afresh, so that nothing of theirs stays.
        dispatch({ type: 'setReset' });
        return new Promise(() => {}); // the form stays busy until the restart
      }

      const appConfig = await getAppConfig(market);
      adoptConfig(appConfig);
      const networkConfig = getNetworkConfig(appConfig, authHeaders);
      await Promise.all([
        Optimizely.setUserAttributes({ market: appConfig.market, userId: user.id, createdAt: user.created_at }),
        loadTexts(appConfig.locale, { signedIn: true }),
      ]);
      dispatch({ type: 'mergeState', appConfig, networkConfig, user });
      return { user, api };
    },

    logout: (...signIn) => (leaving ??= leave(...signIn).finally(() => (leaving = undefined))),

    reset: () => void endSignIn(),

    authenticationLost: () =>
      void orFatal('actions.authenticationLost', async () => {
        if (signInHasEnded) return;
        signInHasEnded = true;
        const lost = getState().networkConfig?.authHeaders.Authorization;
        const stored = await getStorageValue('AUTHENTICATION_HEADERS');
        // Another tab of the browser may have signed out since, or signed somebody else in: that sign-in must stay.
        const isOurs = lost && lost === stored?.Authorization;
        if (isOurs) {
          await setStorageValue('AUTHENTICATION_LOST_UID', ownerOf(lost));
          await removeStorageValue('AUTHENTICATION_HEADERS');
        }
        analytics.reset();
        dispatch({ type: 'setAuthenticationLost' });
        if (isOurs) await releaseDevice();
      }),

    fatalError,

    async refreshUser(api) {
      const user = await record.read(api);
      dispatch({ type: 'mergeState', user });
      return user;
    },

    async updateUserProperties(api, patientId, body) {
      const user = await record.change(api, patientId, body);
      const traits = Object.fromEntries(
        Object.entries({
          firstName: body.first_name,
          lastName: body.last_name,
          phoneNumber: body.patient_profile?.phone_number,
        }).filter(([, value]) => value),
      );
      if (Object.keys(traits).length) analytics.identify(String(patientId), traits);
      dispatch({ type: 'mergeState', user });
      return user;
    },

    upgradeRequired: () => dispatch({ type: 'setForceUpdate' }),
  };
}

/** Forgets what a developer had overridden, then starts afresh. */
export async function debugReset({ reset, fatalError }: AppActions) {
  try {
    await removeStorageValue('DEBUG_AUTH_METHOD');
    await removeStorageValue('DEBUG_NETWORK_CONFIG');
    reset();
  } catch (error) {
    fatalError('actions.debugReset', error);
  }
}
