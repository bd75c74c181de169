import { createListeners } from '../listeners';
import { answers } from './answers';
import type { Network } from './types';

export type { Network } from './types';

const listeners = createListeners<boolean>();
const limitMs = 5_000;
let address: string | undefined;
let last = true;
let following = false;

/** A browser with only a loopback network calls itself offline, so "offline" counts only if the service does not answer either. */
async function look(): Promise<boolean> {
  const now = navigator.onLine || (address !== undefined && (await answers(address, limitMs)));
  if (now !== last) {
    last = now;
    listeners.tell(now);
  }
  return now;
}

function follow() {
  if (following) return;
  following = true;
  window.addEventListener('online', () => void look());
  window.addEventListener('offline', () => void look());
}

export const network: Network = {
  probe(wanted) {
    address = wanted;
  },
  reachable: look,
  subscribe(listener) {
    follow();
    return listeners.add(listener);
  },
};
