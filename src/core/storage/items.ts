import { protectedStore } from '@/platform/protectedStore';
import { storageDefinitions, type StorageKey } from './definitions';
import { plainItems } from './plainItems';

/** Never readable on the device, in reports or in breadcrumbs. */
const secretKeys = ['AUTHENTICATION_HEADERS', 'REFRESH_TOKEN', 'PERSONAL_NUMBER'] as const satisfies StorageKey[];
export const isSecret = (key: StorageKey) => secretKeys.some(secret => secret === key);

/** Outside the declared keys, so that no clear removes it. */
const installationMark = 'INSTALLED';

let preparation: Promise<void> | undefined;

/** Once a run, before anything is read or written. */
function prepared(): Promise<void> {
  preparation ??= prepare().catch((error: unknown) => {
    preparation = undefined;
    throw error;
  });
  return preparation;
}

async function prepare() {
  const names = await plainItems.names();
  if (!names) return; // nothing has outlived the last run here
  if (!names.includes(installationMark)) await forgetFormerInstallation(names);
  // Reading a secret also moves it into the protected store. All of them now: the refresh token is not read before the patient logs out.
  await Promise.allSettled(secretKeys.filter(key => names.includes(key)).map(readSecret));
}

/**
 * Protected entries outlive the app on some phones. Without this, whoever installs it again on a phone that was passed on
 * would be signed in as the former owner.
 */
async function forgetFormerInstallation(names: readonly string[]) {
  const isNewInstallation = !names.some(name => Object.hasOwn(storageDefinitions, name));
  if (isNewInstallation) await Promise.all(secretKeys.map(key => protectedStore.remove(key)));
  await plainItems.set(installationMark, 'true');
}

/** The stored text; null or empty when there is none. */
export async function readItem(key: StorageKey): Promise<string | null> {
  await prepared();
  return isSecret(key) ? readSecret(key) : plainItems.get(key);
}

async function readSecret(key: StorageKey): Promise<string | null> {
  const [held, plain] = await Promise.all([protectedStore.get(key), plainItems.get(key)]);
  if (plain === null) return held;
  // An older version stored it unprotected. It moves over once, and never replaces a newer one.
  if (held === null) await protectedStore.set(key, plain);
  await plainItems.remove(key);
  return held ?? plain;
}

export async function writeItem(key: StorageKey, text: string) {
  await prepared();
  if (!isSecret(key)) return plainItems.set(key, text);
  await protectedStore.set(key, text);
  await plainItems.remove(key);
}

export async function removeItem(key: StorageKey) {
  await prepared();
  if (!isSecret(key)) return plainItems.remove(key);
  // Each attempted, also when the other fails.
  const [protectedPart] = await Promise.allSettled([protectedStore.remove(key), plainItems.remove(key)]);
  if (protectedPart.status === 'rejected') throw protectedPart.reason;
}

/** For a secret that cannot be removed: empty text reads as no value. */
export const blankSecret = (key: StorageKey) => protectedStore.set(key, '');

export const removeItems = (keys: StorageKey[]) => plainItems.removeAll(keys);
