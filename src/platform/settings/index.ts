import { manifest } from '../manifest';
import type { SettingName } from './types';

export type { SettingName } from './types';

declare global {
  /** Set by `settings.js` beside the page, so that one exported page serves the builds of all markets. */
  var platformSettings: Partial<Record<SettingName, string>> | undefined;
}

/** Either is enough: the settings of a page cannot make a build for patients one for developers. */
const isForPatients = () => Boolean(globalThis.platformSettings?.PRODUCTION || manifest().extra?.PRODUCTION);

/**
 * Reads afresh at each call. `undefined` means "not set", which differs from the empty text. What is for developers is never set in
 * a build for patients, nor by an empty text.
 */
export function setting(name: SettingName): string | undefined {
  if (name === 'PRODUCTION') return isForPatients() ? 'true' : undefined;
  if (name === 'DEBUG_INFO' && isForPatients()) return undefined;
  const value = globalThis.platformSettings?.[name] ?? manifest().extra?.[name];
  if (name === 'DEBUG_INFO' && value === '') return undefined;
  return typeof value === 'string' ? value : undefined;
}
