import { useEffect, useEffectEvent, useState, useSyncExternalStore, type ComponentProps, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { useAppState } from '@/core/device/useAppState';
import { useStartupTimeTracker } from '@/core/device/useStartupTimeTracker';
import { Optimizely } from '@/core/experiments/experiments';
import type { AppActions } from '@/core/root/actions';
import {
  AppActionsContext,
  AppConfigContext,
  NetworkConfigContext,
  RemoteConfigContext,
  StatusPageContext,
  UserContext,
  VersionContext,
} from '@/core/root/contexts';
import type { RootState } from '@/core/root/state';
import { Status } from '@/core/root/status';
import { reportError, trace } from '@/core/telemetry/trace';
import { fetchOtherScreens } from '@/design-system/layout/lazyScreen';
import { useFontsReady } from '@/design-system/typography/fontFiles';
import { translate } from '@/localisation/translate';
import { showAlert } from '@/platform/alert';
import { PlatformHost } from '@/platform/host';
import { network } from '@/platform/network';
import { orientation } from '@/platform/orientation';
import { setting } from '@/platform/settings';
import { splash } from '@/platform/splash';
import { TopLayer } from '@/platform/topLayer';
import { updates } from '@/platform/updates';

import { startAttribution } from './attribution';
import { ErrorBoundaryView } from './ErrorBoundaryView';
import { NavigationContainer } from './navigation/NavigationContainer';
import { PausedApp } from './PausedApp';
import { PushNotificationService, VideoVoiceCallService } from './push/startUp';
import { QueryCacheProvider } from './queryCache';
import { createAppActions } from './rootState/appActions';
import { loadRootState } from './rootState/loadRootState';
import { refreshRootState } from './rootState/refreshRootState';
import { createRootStore } from './rootState/store';
import { ForcedUpdateScreen } from './screens/ForcedUpdateScreen';
import { MaintenanceScreen } from './screens/MaintenanceScreen';

/** For so long the first screen has the connection to itself. Then the code of the other screens is fetched. */
const restAfterStart = 3000;

/** The root. It holds the app's status, acts when that changes, and shows what fits it. */
export function App({ onReady }: Pick<ComponentProps<typeof NavigationContainer>, 'onReady'>) {
  const [store] = useState(createRootStore);
  const [actions] = useState(() => createAppActions(store));
  const state = useSyncExternalStore(store.subscribe, store.getState, store.getState);
  const { status } = state;
  const drawn = useFontsReady() ? status : Status.LOADING; // the start picture stays until the fonts are there
  const isOpen = drawn >= Status.NORMAL;
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen && !wasOpen) setWasOpen(true);

  function start() {
    try {
      orientation.lock('portrait');
      PushNotificationService.initialize();
      VideoVoiceCallService.initialize();
      void Optimizely.initialize();
      startAttribution();
      void loadRootState(store, actions);
    } catch (error) {
      actions.fatalError('App.onInitialize', error);
    }
  }

  async function restart() {
    try {
      await splash.show();
      await updates.restart();
    } catch (error) {
      actions.fatalError('App.onReset', error);
    }
  }

  async function offerRetry() {
    const cause = (await network.reachable()) ? 'TRANSLATION.ERROR_MESSAGES.DEFAULT' : 'TRANSLATION.OFFLINE.GENERIC_MESSAGE';
    showAlert(translate('TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER'), translate(cause), [
      { text: translate('TRANSLATION.TRY_AGAIN'), onPress: () => void loadRootState(store, actions) },
    ]);
  }

  function tellSignInLost() {
    void splash.show();
    showAlert(translate('TRANSLATION.EXPIRED_SESSION.HEADER'), translate('TRANSLATION.EXPIRED_SESSION.MESSAGE'), [
      { text: translate('TRANSLATION.OK'), onPress: () => void restart() },
    ]);
  }

  const hideSplash = () => splash.hide({ fade: false });
  const handlers: Partial<Record<Status, () => void>> = {
    [Status.NONE]: start,
    [Status.TRANSIENT_LOAD_ERROR]: () => void offerRetry(),
    [Status.RESET]: () => void restart(),
    [Status.FORCE_UPDATE]: hideSplash,
    [Status.FATAL_ERROR]: hideSplash,
    [Status.UNDER_MAINTENANCE]: hideSplash,
    [Status.AUTHENTICATION_LOST]: tellSignInLost,
  };
  const onStatus = useEffectEvent((reached: Status) => {
    trace('app', `status: ${Status[reached]}`, 'info');
    handlers[reached]?.();
  });
  useEffect(() => onStatus(status), [status]);

  useEffect(() => {
    const key = setting('STRIPE_PUBLISHABLE_KEY');
    if (!key) return;
    import('@/platform/cards').then(({ cards }) => cards.start(key)).catch((error: unknown) => reportError(error, 'warn'));
  }, []);
  useStartupTimeTracker(status);
  useAppState(isActive => {
    if (isActive) void refreshRootState(store, actions);
  });

  function onNavigationReady() {
    trace('app', 'onNavigationReady', 'info');
    splash.hide({ fade: true });
    setTimeout(() => void fetchOtherScreens(), restAfterStart);
  }

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PlatformHost>
        <ErrorBoundaryView rootError={status === Status.FATAL_ERROR}>
          <QueryCacheProvider>
            {(isOpen || (wasOpen && drawn === Status.UNDER_MAINTENANCE)) && (
              <PausedApp isPaused={!isOpen}>
                <RootContexts state={state} actions={actions}>
                  <NavigationContainer onNavigationReady={onNavigationReady} onReady={onReady} />
                </RootContexts>
              </PausedApp>
            )}
            {drawn === Status.FORCE_UPDATE && state.appConfig && (
              <AppConfigContext value={state.appConfig}>
                <ForcedUpdateScreen />
              </AppConfigContext>
            )}
            {drawn === Status.UNDER_MAINTENANCE && (
              <TopLayer>
                <MaintenanceScreen />
              </TopLayer>
            )}
          </QueryCacheProvider>
        </ErrorBoundaryView>
      </PlatformHost>
    </SafeAreaProvider>
  );
}

const RootContexts = ({ state, actions, children }: { state: RootState; actions: AppActions; children: ReactNode }) => (
  <StatusPageContext value={state.statusPageData}>
    <RemoteConfigContext value={state.remoteConfig ?? null}>
      <AppConfigContext value={state.appConfig ?? null}>
        <AppActionsContext value={actions}>
          <NetworkConfigContext value={state.networkConfig ?? null}>
            <UserContext value={state.user ?? null}>
              <VersionContext value={state.versionInformation}>{children}</VersionContext>
            </UserContext>
          </NetworkConfigContext>
        </AppActionsContext>
      </AppConfigContext>
    </RemoteConfigContext>
  </StatusPageContext>
);
