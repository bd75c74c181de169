import { store } from '@/platform/store';

import { NetworkError } from '../errors';
import { AssertStatus } from '../server/answers';
import type { Api } from '../server/api';
import type { Market } from './markets';

/** "3.21.0" as 32100, so that versions can be compared. What follows a hyphen does not count. */
export function semverToNumber(version: unknown): number {
  if (typeof version !== 'string' || !version) throw new Error('Incorrect semver type, or value is missing');
  const parts = version.replace(/-.*$/s, '').split('.');
  if (parts.length !== 3) throw new Error('Incorrect semver format, expected XX.YY.ZZ');
  const [major, minor, patch] = parts.map(partToNumber) as [number, number, number];
  return major * 10_000 + minor * 100 + patch;
}

function partToNumber(part: string) {
  const number = Number.parseInt(part, 10);
  if (!(number >= 0 && number <= 99)) throw new Error('Incorrect semver format, expected XX.YY.ZZ (0-99)');
  return number;
}

/** Fails with UpgradeRequiredError when the service no longer serves this version. */
export const appVersionCheck = (api: Api): Promise<void> => api('app_version_checks', { method: 'POST' }, AssertStatus.OK);

/** The newest version in the store, and whether the installed one is older. */
export async function checkAppVersion(market: Market) {
  try {
    return await store.latestVersion(market);
  } catch (error) {
    // Known by its kind: each browser words it differently.
    throw error instanceof Error && error.name === 'TypeError' ? new NetworkError(undefined, error) : error;
  }
}
