import { appVersionCheck, checkAppVersion } from '@/core/config/appVersion';
import type { AppConfig } from '@/core/config/appConfig';
import type { Market } from '@/core/config/markets';
import { isTransient } from '@/core/errors';
import { configurePublicApi } from '@/core/server/api';
import { UpgradeRequiredError } from '@/core/server/errors';
import { reportError } from '@/core/telemetry/trace';
import { device } from '@/platform/device';

import { GetVersionInformationError } from './errors';
import type { RootStore } from './store';

/** Asks the server whether it still serves this version. Any other failure lets the app go on. */
export async function forceUpdateNeeded({ dispatch }: RootStore, appConfig: AppConfig): Promise<boolean> {
  try {
    await appVersionCheck(configurePublicApi(appConfig));
  } catch (error) {
    if (!(error instanceof UpgradeRequiredError)) return false;
    dispatch({ type: 'setForceUpdate' });
    return true;
  }
  return false;
}

/** Looks up what the app store offers. Nothing waits for it. */
export async function getVersionInformation({ dispatch }: RootStore, market: Market) {
  try {
    const { version, needsUpdate } = await checkAppVersion(market);
    dispatch({ type: 'mergeState', versionInformation: { latestVersion: version, currentVersion: device.version, needsUpdate } });
  } catch (error) {
    reportError(new GetVersionInformationError(error), isTransient(error) ? 'warn' : 'error');
  }
}
