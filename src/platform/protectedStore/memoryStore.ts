import type { ProtectedStore } from './types';

/** Keeps the values in memory: for tests, and for pages whose browser cannot protect anything. */
export function createMemoryStore(): ProtectedStore {
  const values = new Map<string, string>();
  return {
    get: async key => values.get(key) ?? null,
    async set(key, value) {
      values.set(key, value);
    },
    async remove(key) {
      values.delete(key);
    },
  };
}
