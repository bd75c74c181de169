import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';

import { within } from '../within';
import type { RemoteConfig } from './types';

/** The package itself would hold the start up for a minute. What arrives later counts from the next start on. */
const longestWait = 3000;

export const remoteConfig: RemoteConfig = {
  async start() {}, // the app gives no values of its own, and the package keeps its interval
  fetchAndActivate: async () => within(longestWait, fetchAndActivate(getRemoteConfig())),
  values() {
    const held = Object.entries(getAll(getRemoteConfig()));
    return Object.fromEntries(held.map(([name, value]) => [name, { source: value.getSource(), text: value.asString() }]));
  },
};
