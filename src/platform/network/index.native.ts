import NetInfo, { type NetInfoState, type NetInfoSubscription } from '@react-native-community/netinfo';

import { createListeners } from '../listeners';
import type { Network } from './types';

const listeners = createListeners<boolean>();
const limitMs = 5_000;
let last = true;
let stopFollowing: NetInfoSubscription | undefined;

function settle(now: boolean): boolean {
  if (now !== last) {
    last = now;
    listeners.tell(now);
  }
  return now;
}

/** Null while the package does not know yet. */
const definite = (state: NetInfoState): boolean | null => (state.isConnected === false ? false : state.isInternetReachable);

function follow() {
  stopFollowing?.();
  stopFollowing = NetInfo.addEventListener(state => {
    const now = definite(state);
    if (now !== null) settle(now);
  });
}

/** The package's own test addresses lie on the public internet; only the service itself matters here. */
const ownTest = { reachabilityMethod: 'HEAD', reachabilityTest: async () => true, useNativeReachability: false } as const;

export const network: Network = {
  probe(address) {
    NetInfo.configure({ ...ownTest, reachabilityUrl: address });
    follow(); // the new configuration has dropped the listener
  },
  async reachable() {
    const known = definite(await NetInfo.fetch());
    if (known !== null) return settle(known);
    return new Promise(resolve => {
      const finish = (now: boolean) => {
        clearTimeout(timer);
        stop();
        resolve(settle(now));
      };
      const timer = setTimeout(() => finish(false), limitMs);
      const stop = NetInfo.addEventListener(state => {
        const now = definite(state);
        // The first report can come before `stop` exists.
        if (now !== null) setTimeout(() => finish(now), 0);
      });
    });
  },
  subscribe(listener) {
    if (!stopFollowing) follow();
    return listeners.add(listener);
  },
};
