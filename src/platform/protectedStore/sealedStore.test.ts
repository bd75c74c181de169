import { webcrypto } from 'node:crypto';

import { createSealedStore } from './sealedStore';

const makeKey = () => crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
const onPage = (key: CryptoKey) => createSealedStore(key, localStorage);

beforeEach(() => {
  vi.stubGlobal('crypto', webcrypto);
  localStorage.clear();
});

test('a sign-in survives a reload and never lies in the clear', async () => {
  const key = await makeKey();
  await onPage(key).set('credentials', 'JWT årsta');

  expect(await onPage(key).get('credentials')).toBe('JWT årsta');
  expect(JSON.stringify(Object.entries(localStorage))).not.toContain('JWT');
});

test('what cannot be opened any more reads as absent', async () => {
  const key = await makeKey();
  const store = onPage(key);
  await store.set('credentials', 'secret');
  const sealed = localStorage.getItem('platform.protected.credentials') ?? '';

  expect(await onPage(await makeKey()).get('credentials')).toBeNull();

  localStorage.setItem('platform.protected.personalNumber', sealed);
  expect(await store.get('personalNumber')).toBeNull();

  localStorage.setItem('platform.protected.credentials', 'damaged');
  expect(await store.get('credentials')).toBeNull();
});
