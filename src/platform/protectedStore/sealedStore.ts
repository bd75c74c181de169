import type { ProtectedStore } from './types';

const prefix = 'platform.protected.';
const toText = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
const toBytes = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0));

/** Keeps the values in the browser's plain storage, sealed with the key. An entry opens only under its own name. */
export function createSealedStore(key: CryptoKey, storage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>): ProtectedStore {
  const settings = (name: string, iv: Uint8Array<ArrayBuffer>) => ({
    name: 'AES-GCM',
    iv,
    additionalData: new TextEncoder().encode(name),
  });
  return {
    async get(name) {
      const sealed = storage.getItem(prefix + name);
      if (sealed === null) return null;
      try {
        const [iv = '', body = ''] = sealed.split('.');
        return new TextDecoder().decode(await crypto.subtle.decrypt(settings(name, toBytes(iv)), key, toBytes(body)));
      } catch {
        return null; // damaged, or sealed with a key that is gone: as good as absent
      }
    },
    async set(name, value) {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const body = await crypto.subtle.encrypt(settings(name, iv), key, new TextEncoder().encode(value));
      storage.setItem(prefix + name, `${toText(iv)}.${toText(new Uint8Array(body))}`);
    },
    async remove(name) {
      storage.removeItem(prefix + name);
    },
  };
}
