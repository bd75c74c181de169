/**
 * Values that the storage has refused, in browsers that block it or have filled it, and on phones, which have none. Lasts until the app
 * ends.
 */
const inMemory = new Map<string, string>();

/** The browser's storage, for use where it may be missing. */
export const forgivingStorage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
  getItem(name) {
    try {
      return inMemory.get(name) ?? localStorage.getItem(name);
    } catch {
      return null;
    }
  },
  setItem(name, value) {
    try {
      localStorage.setItem(name, value);
      inMemory.delete(name);
    } catch {
      inMemory.set(name, value);
    }
  },
  removeItem(name) {
    inMemory.delete(name);
    try {
      localStorage.removeItem(name);
    } catch {
      // nothing is stored
    }
  },
};

/** What a stand-in keeps between visits. */
export const getKept = (name: string) => forgivingStorage.getItem(`platform.${name}`);
export const keep = (name: string, value: string) => forgivingStorage.setItem(`platform.${name}`, value);
export const forget = (name: string) => forgivingStorage.removeItem(`platform.${name}`);
