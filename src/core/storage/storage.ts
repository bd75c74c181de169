import { setting } from '@/platform/settings';

import { WrappedError } from '../errors';
import { reportError, trace } from '../telemetry/trace';
import { storageDefinitions, type StorageInput, type StorageKey, type StorageValue } from './definitions';
import { blankSecret, isSecret, readItem, removeItem, removeItems, writeItem } from './items';

export class StorageError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('StorageError', message, cause);
  }
}

/** Stored values are the patient's own: only developers' builds log them, and secrets not even there. */
const logged = (key: StorageKey, value: unknown) => (setting('DEBUG_INFO') && !isSecret(key) ? { value } : undefined);

/** The stored value, or the key's default when nothing usable is stored. */
export async function getStorageValue<K extends StorageKey>(key: K): Promise<StorageValue<K>> {
  const { schema, defaultValue } = storageDefinitions[key];
  let item: string | null;
  try {
    item = await readItem(key);
  } catch (error) {
    reportError(new StorageError(`failed to get ${key}`, error), 'warn');
    throw error;
  }
  if (item) {
    try {
      const value = schema.parse(JSON.parse(item)) as StorageValue<K>;
      trace('storage', `get key ${key} value`, 'debug', logged(key, value));
      return value;
    } catch (error) {
      // The message of the JSON parser quotes the stored text; that of a schema does not.
      reportError(new StorageError(`failed to parse ${key}`, error instanceof SyntaxError ? undefined : error), 'warn');
    }
  }
  trace('storage', `get key ${key} with default value`, 'debug', logged(key, defaultValue));
  return defaultValue as StorageValue<K>;
}

export async function setStorageValue<K extends StorageKey>(key: K, value: StorageInput<K>): Promise<void> {
  const text = JSON.stringify(value) ?? ''; // a value that may be absent reads as absent again
  try {
    await writeItem(key, text);
    trace('storage', `set value ${key}`, 'debug', logged(key, value));
  } catch (error) {
    reportError(new StorageError(`failed to write ${key}`, error), 'warn');
    throw error;
  }
}

const lastUpdates = new Map<StorageKey, Promise<unknown>>();

/**
 * Builds the new value from the stored one; the same value again writes nothing. Updates of one key wait for each other, so
 * that none is lost.
 */
export function updateStorageValue<K extends StorageKey>(key: K, update: (current: StorageValue<K>) => StorageInput<K>): Promise<void> {
  const next = (lastUpdates.get(key) ?? Promise.resolve()).then(async () => {
    const current = await getStorageValue(key);
    const value = update(current);
    if (value !== current) await setStorageValue(key, value);
  });
  lastUpdates.set(
    key,
    next.catch(() => {}),
  );
  return next;
}

export async function removeStorageValue(key: StorageKey): Promise<void> {
  try {
    await removeItem(key);
    trace('storage', `remove value ${key}`);
  } catch (error) {
    reportError(new StorageError(`failed to remove ${key}`, error), isSecret(key) ? 'error' : 'warn');
    if (!isSecret(key)) throw error;
    await blankSecret(key);
  }
}

/** Removes everything that belongs to the patient. Never fails: signing out must go on. */
export async function clearStorage(): Promise<void> {
  const keys = (Object.keys(storageDefinitions) as StorageKey[]).filter(key => !storageDefinitions[key].options.keepOnClear);
  // First and apart, so that nothing that happens to the others leaves somebody signed in.
  await Promise.allSettled(keys.filter(isSecret).map(removeStorageValue));
  const others = keys.filter(key => !isSecret(key));
  try {
    await removeItems(others);
    trace('storage', 'removed keys', 'debug', { keys });
  } catch (error) {
    reportError(new StorageError('failed to multi remove', error), 'warn');
    await Promise.allSettled(others.map(removeItem));
  }
}
