import NetInfo from '@react-native-community/netinfo';

import { createListeners } from '../listeners';
import { answers } from './answers';
import type { Network } from './types';

const listeners = createListeners<boolean>();
const limitMs = 5_000;
/** For checks in the background. On a bad connection an answer takes long, but still counts. */
const patience = 15_000;
let address: string | undefined;
let last: boolean | undefined;
let looks = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
let following = false;

/** Checks the connection and plans the next check. When several checks overlap, only the newest counts. */
async function look(limit = patience): Promise<boolean> {
  looks += 1;
  const number = looks;
  clearTimeout(timer);
  const { isConnected } = await NetInfo.fetch();
  const now = isConnected !== false && (address === undefined || (await answers(address, limit)));
  if (number !== looks) return last ?? now;
  timer = setTimeout(() => void look(), now ? 60_000 : 5_000);
  if (now !== last) {
    last = now;
    listeners.tell(now);
  }
  return now;
}

function follow() {
  if (following) return;
  following = true;
  // The package only reports changes of the network. Its own checks of the service are off: a change of the network does not cancel them,
  // so that they pile up, and one that fails late declares the new network dead.
  NetInfo.configure({ reachabilityShouldRun: () => false, useNativeReachability: false });
  NetInfo.addEventListener(() => void look());
}

export const network: Network = {
  probe(wanted) {
    address = wanted;
    if (following) void look();
    follow();
  },
  reachable: async () => last || look(limitMs),
  subscribe(listener) {
    follow();
    return listeners.add(listener);
  },
};
