import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { ProtectedStore } from './types';

const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Nothing is known before it is read. */
export const mayHold = (_key: string): boolean => false;

/** iOS keeps the entries of a deleted app. Whoever stores a patient's secrets here removes them after a new installation. */
export const protectedStore: ProtectedStore = {
  async get(key) {
    try {
      return await getItemAsync(key, options);
    } catch {
      return null; // a restored backup leaves entries that cannot be decrypted
    }
  },
  set: (key, value) => setItemAsync(key, value, options),
  remove: key => deleteItemAsync(key, options),
};
