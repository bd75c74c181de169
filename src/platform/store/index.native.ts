import { applicationId } from 'expo-application';
import * as StoreReview from 'expo-store-review';
import { Platform } from 'react-native';

import { device } from '../device';
import { countryOf } from './country';
import type { Store } from './types';

let canReview = false;
StoreReview.isAvailableAsync().then(
  available => (canReview = available),
  () => {},
);

/** Fails as in browsers when the store cannot be reached: phones have another error for it. */
const ask = (address: string) =>
  fetch(address).catch((cause: unknown) => {
    throw new TypeError('The store cannot be reached', { cause });
  });

async function appStoreVersion(id: string, country: string): Promise<unknown> {
  const answer = await ask(`https://itunes.apple.com/lookup?bundleId=${id}&country=${country}`);
  const { results } = (await answer.json()) as { results?: { version?: unknown }[] };
  return results?.[0]?.version;
}

/** The system tells only whether an update exists, so the version is read from the app's public page. */
async function playStoreVersion(id: string, country: string): Promise<unknown> {
  const answer = await ask(`https://play.google.com/store/apps/details?id=${id}&gl=${country}&hl=en`);
  return (await answer.text()).match(/\[\[\["(\d+\.\d+(?:\.\d+)?)"\]\]/)?.[1];
}

function isNewer(version: string, installed: string): boolean {
  const there = version.split('.').map(Number);
  const here = installed.split('.').map(Number);
  for (const place of [0, 1, 2]) {
    const difference = (there[place] ?? 0) - (here[place] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

export const store: Store = {
  async latestVersion(market) {
    const id = encodeURIComponent(applicationId ?? '');
    const look = Platform.OS === 'ios' ? appStoreVersion : playStoreVersion;
    const version = await look(id, countryOf(market));
    if (typeof version !== 'string') throw new Error('The store names no version');
    return { version, needsUpdate: isNewer(version, device.version) };
  },
  canReview: () => canReview,
  async requestReview() {
    if (!canReview) return false;
    await StoreReview.requestReview();
    return true;
  },
};
