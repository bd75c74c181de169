import { forgivingStorage } from '../kept';
import { browserKey } from './browserKey';
import { createMemoryStore } from './memoryStore';
import { createSealedStore } from './sealedStore';
import type { ProtectedStore } from './types';

let opened: Promise<ProtectedStore> | undefined;

/** Plain http and some private windows can protect nothing: there the values end with the page. */
async function open(): Promise<ProtectedStore> {
  try {
    return createSealedStore(await browserKey(), forgivingStorage);
  } catch {
    return createMemoryStore();
  }
}

/** Whether there may be such an entry, without waiting. One that an older version stored unprotected counts, too. */
export function mayHold(key: string): boolean {
  try {
    return Object.keys(localStorage).some(name => name.endsWith(key));
  } catch {
    return false; // a browser that keeps nothing
  }
}

const opening = () => (opened ??= open());

function checkName(key: string) {
  if (!/^[\w.-]+$/.test(key)) throw new Error(`"${key}" cannot be the name of a protected entry`);
}

export const protectedStore: ProtectedStore = {
  async get(key) {
    checkName(key);
    if (!opened && !mayHold(key)) return null; // opening takes a while, and the start waits for it
    return (await opening()).get(key);
  },
  async set(key, value) {
    checkName(key);
    await (await opening()).set(key, value);
  },
  async remove(key) {
    checkName(key);
    if (!opened && !mayHold(key)) return;
    await (await opening()).remove(key);
  },
};
