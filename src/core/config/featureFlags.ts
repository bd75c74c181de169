import { setting } from '@/platform/settings';

import { useRemoteConfig } from '../root/contexts';
import { useGetStorageValue, useUpdateStorageValue } from '../storage/hooks';
import type { Market } from './markets';
import type { RemoteConfigValues } from './remoteConfig';

const flagTypes = {
  auto_open_get_started: 'boolean',
  custom_treatment_enabled: 'json',
  groups_general_availability_for_version_market: 'json',
  show_weekly_summary_version: 'string',
  store_enabled: 'json',
  weekly_summary_share: 'boolean',
} as const;

export type FeatureFlag = keyof typeof flagTypes;
type FlagType = (typeof flagTypes)[FeatureFlag];
type FlagValues = Record<string, unknown>;

/** All flags with their types, sorted by name. */
export const featureFlagKeys = Object.entries(flagTypes) as [FeatureFlag, FlagType][];

const defaultOfType = { boolean: false, string: null, json: undefined };
const defaults: FlagValues = Object.fromEntries(featureFlagKeys.map(([flag, type]) => [flag, defaultOfType[type]]));

const readers: Record<FlagType, (text: string) => unknown> = {
  boolean: text => (text === 'true' ? true : text === 'false' ? false : undefined),
  string: text => text,
  json: text => {
    try {
      return JSON.parse(text) as unknown;
    } catch (error) {
      console.error('Bad json feature flag', text, error);
      return undefined;
    }
  },
};

function remoteValues(config: RemoteConfigValues): FlagValues {
  const values: FlagValues = {};
  for (const [flag, type] of featureFlagKeys) {
    const text = config[`feature_flag_${flag}`];
    if (text !== undefined) values[flag] = readers[type](text);
  }
  return values;
}

const asRecord = (value: unknown): FlagValues =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as FlagValues) : {};

/** In developers' builds a choice on this device wins over the service's value, and that over the default everywhere. */
export function useFeatureFlags() {
  const remoteConfig = useRemoteConfig();
  const { data: overrides } = useGetStorageValue('feature_flags');
  const { mutate: updateOverrides } = useUpdateStorageValue('feature_flags');
  const values: FlagValues = { ...defaults, ...remoteValues(remoteConfig), ...(setting('DEBUG_INFO') && asRecord(overrides)) };

  return {
    featureFlagKeys,
    /** Check the value's kind: an override may hold anything. */
    getFeatureFlag: (flag: FeatureFlag): unknown => (Object.hasOwn(flagTypes, flag) ? values[flag] : undefined),
    /** No value removes the override. */
    setFeatureFlag: (flag: FeatureFlag, value: unknown) => updateOverrides(stored => ({ ...asRecord(stored), [flag]: value })),
  };
}

/** For flags that hold a record of market to true or false; any other shape counts as off. */
export const isEnabledInMarket = (flagValue: unknown, market: Market) => asRecord(flagValue)[market] === true;
