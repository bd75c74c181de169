import AsyncStorage from '@react-native-async-storage/async-storage';

import { reportError } from '../telemetry/trace';

/**
 * Changes that the device has refused, as browsers do that block their storage or have filled it. Null means removed. Lasts until the app
 * ends.
 */
const inMemory = new Map<string, string | null>();

async function orInMemory(key: string, text: string | null, change: Promise<void>) {
  try {
    await change;
    inMemory.delete(key);
  } catch (error) {
    if (inMemory.size === 0) reportError(error, 'warn');
    inMemory.set(key, text);
  }
}

/** The device's unprotected store. Only `removeAll` ever fails. */
export const plainItems = {
  /** None at all where the store cannot be read. */
  names: () => AsyncStorage.getAllKeys().catch(() => null),
  get: async (key: string) => inMemory.get(key) ?? (inMemory.has(key) ? null : AsyncStorage.getItem(key).catch(() => null)),
  set: (key: string, text: string) => orInMemory(key, text, AsyncStorage.setItem(key, text)),
  /** Empty text reads as no value. */
  remove: (key: string) =>
    orInMemory(
      key,
      null,
      AsyncStorage.removeItem(key).catch(() => AsyncStorage.setItem(key, '')),
    ),
  async removeAll(keys: string[]) {
    await AsyncStorage.multiRemove(keys);
    keys.forEach(key => inMemory.delete(key));
  },
};
