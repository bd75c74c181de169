const storeName = 'keys';
const keyName = 'protectedStore';

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('IndexedDB failed'));
  });

/** The page's own key, made at the first visit. Scripts can use it but never read it. */
export async function browserKey(): Promise<CryptoKey> {
  const opening = indexedDB.open('platform', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(storeName);
  const database = await done(opening);
  try {
    const known: unknown = await done(database.transaction(storeName).objectStore(storeName).get(keyName));
    if (known instanceof CryptoKey) return known;
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Another tab may have been faster: its key holds.
    const keys = database.transaction(storeName, 'readwrite').objectStore(storeName);
    const faster: unknown = await done(keys.get(keyName));
    if (faster instanceof CryptoKey) return faster;
    await done(keys.put(made, keyName));
    return made;
  } finally {
    database.close();
  }
}
