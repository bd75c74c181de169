import { Platform } from 'react-native';

import type { Locale } from '@/localisation/locales';
import { device } from '@/platform/device';
import { updates } from '@/platform/updates';

import type { AppInfoHeaders, PublicNetworkConfig } from '../server/api';
import { getStorageValue } from '../storage/storage';
import { trace } from '../telemetry/trace';
import { getEnv } from './env';
import { marketSettings } from './marketTable';
import type { BuildMarket, Market } from './markets';

export type AuthMethod = { method: 'email'; password_reset_url: string } | { method: 'bankid'; bankid_redirect_url: string };

/** Everything that differs between markets and environments. The roots and headers serve every request. */
export interface AppConfig extends PublicNetworkConfig {
  market: Market;
  buildMarket?: BuildMarket;
  auth: AuthMethod;
  locale: Locale;
  /** The languages offered in this market. */
  locales: readonly Locale[];
  statusPage: { pageId: string; componentId: string };
  onboarding: {
    /** True: all activities of the first days are open at once. */
    weekZeroUnlocked: boolean;
    dropInCallEnabled?: boolean;
  };
  /** How a doctor's referral is obtained, where the market needs one. */
  referral?: { type: 'US'; email: string; canOpenCompletedActivity: boolean };
  weeklySummary: { sharing: 'disabled' | 'enabled' | 'experiment' };
  /** The code that invited patients enter, where the market asks for one. */
  invitationCode?: string;
}

/**
 * Everything that depends on market, build and the developers' choices on this device. Read afresh at each call. The stored
 * language does not count for a market that is only being chosen.
 */
export async function getAppConfig(chosenMarket?: Market | null, { withStoredLocale = true } = {}): Promise<AppConfig> {
  const env = getEnv();
  const market = env.buildMarket ?? chosenMarket ?? 'SE';
  const place = `market ${market}/${env.isProduction ? 'PRODUCTION' : 'STAGE'}`;

  const authMethod = await getStorageValue('DEBUG_AUTH_METHOD');
  const appVersion = await getStorageValue('DEBUG_APP_VERSION');
  const networkConfig = await getStorageValue('DEBUG_NETWORK_CONFIG');
  const overrides = env.isDebug ? { authMethod, appVersion, networkConfig } : {};
  trace('config', `configuring for ${place}${env.isDebug ? ' with DEBUG_INFO' : ''}`, 'info', {
    authMethod,
    networkConfig,
    app_version: appVersion,
  });
  const storedLocale = withStoredLocale ? await getStorageValue('SELECTED_LOCALE') : undefined;
  const selectedLocale = storedLocale === 'cimode' && !env.isDebug ? undefined : storedLocale; // nobody but developers reads keys

  const { authentication, ...settings } = marketSettings(market, env.isProduction);
  const debugMethod = overrides.authMethod && authentication.find(({ method }) => method === overrides.authMethod);
  if (overrides.authMethod && !debugMethod && !env.auth) {
    console.warn(`[config] ignoring debugAuthMethod ${overrides.authMethod}, not supported by ${place}`);
  }
  const appInfoHeaders = await getAppInfoHeaders(market);

  return {
    ...settings,
    market,
    buildMarket: env.buildMarket,
    auth: env.auth ?? (debugMethod || authentication[0]),
    locale: env.locale ?? selectedLocale ?? settings.locales[0],
    api_root: overrides.networkConfig?.api_root ?? env.api_root ?? settings.api_root,
    api_v2_root: overrides.networkConfig?.api_v2_root ?? env.api_v2_root ?? settings.api_v2_root,
    auth_api_root: overrides.networkConfig?.auth_api_root ?? env.auth_api_root ?? settings.auth_api_root,
    appInfoHeaders: overrides.appVersion ? { ...appInfoHeaders, 'kv-app-version': overrides.appVersion } : appInfoHeaders,
  };
}

export async function getAppInfoHeaders(market: Market): Promise<AppInfoHeaders> {
  const update = await updates.current();
  return {
    'kv-app-name': 'patient-app-native',
    'kv-app-build-number': device.buildNumber,
    'kv-app-version': device.version,
    'kv-app-platform': Platform.OS,
    'kv-app-market': market,
    'kv-app-hcp-label': update?.label || 'empty',
  };
}
