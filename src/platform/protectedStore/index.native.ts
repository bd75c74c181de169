import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { ProtectedStore } from './types';

const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
const installedMark = 'platform.installed';
/** The names of all entries: the system's store cannot list them. */
const namesKey = 'platform.names';

async function read(key: string): Promise<string | null> {
  try {
    return await getItemAsync(key, options);
  } catch {
    return null; // a restored backup leaves entries that cannot be decrypted
  }
}

async function readNames(): Promise<Set<string>> {
  try {
    return new Set(JSON.parse((await read(namesKey)) ?? '[]') as string[]);
  } catch {
    return new Set();
  }
}

/** iOS keeps the entries of a deleted app: a newly installed one must not find the last owner's sign-in. */
async function prepare(): Promise<Set<string>> {
  const names = await readNames();
  try {
    if ((await AsyncStorage.getItem(installedMark)) !== null) return names;
    await Promise.all([...names, namesKey].map(name => deleteItemAsync(name, options)));
    await AsyncStorage.setItem(installedMark, 'true');
    return new Set();
  } catch {
    return names; // the next start tries again
  }
}

let preparing: Promise<Set<string>> | undefined;
const prepared = () => (preparing ??= prepare());

export const protectedStore: ProtectedStore = {
  async get(key) {
    await prepared();
    return read(key);
  },
  async set(key, value) {
    const names = await prepared();
    if (!names.has(key)) {
      names.add(key);
      await setItemAsync(namesKey, JSON.stringify([...names]), options);
    }
    await setItemAsync(key, value, options);
  },
  async remove(key) {
    await prepared();
    await deleteItemAsync(key, options);
  },
};
