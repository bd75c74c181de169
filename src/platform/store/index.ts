import { device } from '../device';
import { askLocalServer } from '../localServer';
import { preset, steerable } from '../steer';
import { countryOf } from './country';
import type { Store } from './types';

let reviews = 0;

steerable('store', { reviews: () => reviews });

export const store: Store = {
  async latestVersion(market) {
    const installed = device.version;
    const query = new URLSearchParams({ platform: 'web', country: countryOf(market), installed });
    const answer = await askLocalServer(`/stand-in/store_version?${query}`);
    if (!answer) return { version: installed, needsUpdate: false };
    if (typeof answer.version !== 'string') throw new Error('The store names no version');
    return { version: answer.version, needsUpdate: answer.needsUpdate === true };
  },
  canReview: () => preset('store')?.canReview ?? false,
  async requestReview() {
    if (!store.canReview()) return false;
    reviews += 1;
    return true;
  },
};
