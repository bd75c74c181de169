import { remoteConfig } from '@/platform/remoteConfig';

import { WrappedError } from '../errors';
import { reportError, trace } from '../telemetry/trace';
import { isSelectableMarket } from './markets';

const keys = [
  'geo_market',
  'in_app_review',
  'feature_flag_groups_general_availability_for_version_market',
  'feature_flag_show_weekly_summary_version',
  'feature_flag_auto_open_get_started',
  'feature_flag_weekly_summary_share',
  'feature_flag_physio_available_now',
  'feature_flag_store_enabled',
  'feature_flag_custom_treatment_enabled',
] as const;

/** The values that the service holds for this app, as texts. Once there are any, they stay the same while the app runs. */
export type RemoteConfigValues = Partial<Record<(typeof keys)[number], string>>;

export class RemoteConfigFetchError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('RemoteConfigFetchError', message, cause);
  }
}

export class RemoteConfigValueError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('RemoteConfigValueError', message, cause);
  }
}

/** False after an offline start. */
export const holdsValues = (config: RemoteConfigValues | undefined): config is RemoteConfigValues => Object.keys(config ?? {}).length > 0;

export const initializeRemoteConfig = () => remoteConfig.start();

/** Never fails: without an answer the app goes on with its defaults. */
export async function loadRemoteConfig(): Promise<RemoteConfigValues> {
  try {
    const isNew = await remoteConfig.fetchAndActivate();
    if (!isNew) {
      const sources = Object.fromEntries(Object.entries(remoteConfig.values()).map(([key, { source }]) => [key, source]));
      trace('remote-config', 'no new configuration update was fetched', 'info', sources);
    }
  } catch (error) {
    reportError(new RemoteConfigFetchError('fetchAndActivate', error), 'warn');
    return {};
  }

  const held = remoteConfig.values();
  const values: RemoteConfigValues = {};
  for (const key of keys) {
    const value = held[key];
    if (value && value.source !== 'static' && isUsable(key, value.text)) values[key] = value.text;
  }
  return values;
}

function isUsable(key: keyof RemoteConfigValues, text: string) {
  if (key !== 'geo_market' || isSelectableMarket(text)) return true;
  if (text) reportError(new RemoteConfigValueError(`unknown geo_market '${text}'`));
  return false;
}
