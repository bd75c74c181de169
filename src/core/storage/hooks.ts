import { useMutation, useQuery, type QueryClient } from '@tanstack/react-query';

import { trace } from '../telemetry/trace';
import { immediate } from '../timeout';
import type { ListKey, StorageInput, StorageKey, StorageValue } from './definitions';
import { getStorageValue, removeStorageValue, setStorageValue, updateStorageValue } from './storage';

export const QUERY_KEY = 'AsyncStorage';

const valueOf = <T>(held: { value: T }) => held.value;

/** The stored value under `data`; all readers of a key share one read, and see what the hooks below write. */
export const useGetStorageValue = <K extends StorageKey>(key: K) =>
  useQuery({
    queryKey: [QUERY_KEY, { key }],
    queryFn: async () => ({ value: await getStorageValue(key) }), // a bare "no value" would count as a failed read
    select: valueOf<StorageValue<K>>,
    staleTime: 5000, // otherwise each new reader would read again while the app starts, and redraw all others
  });

/** Lists change with `useUpdateStorageValue`. */
export const useSetStorageValue = <K extends Exclude<StorageKey, ListKey>>(key: K) =>
  useMutation({
    mutationFn: (value: StorageInput<K>) => setStorageValue(key, value),
    onSuccess: (_nothing, _value, _held, { client }) => refreshReaders(client, key, 'set'),
  });

/** For lists and records: the new value is built from the stored one, so that quick changes all survive. */
export const useUpdateStorageValue = <K extends StorageKey>(key: K) =>
  useMutation({
    mutationFn: (update: (current: StorageValue<K>) => StorageInput<K>) => updateStorageValue(key, update),
    onSuccess: (_nothing, _update, _held, { client }) => refreshReaders(client, key, 'set'),
  });

export const useRemoveStorageValue = (key: StorageKey) =>
  useMutation({
    mutationFn: () => removeStorageValue(key),
    onSuccess: (_nothing, _variables, _held, { client }) => refreshReaders(client, key, 'remove'),
  });

async function refreshReaders(client: QueryClient, key: StorageKey, change: 'set' | 'remove') {
  trace('storage', `${change} mutation succeeded, invalidating reads`, 'debug', { QUERY_KEY, key });
  await client.invalidateQueries({ queryKey: [QUERY_KEY, { key }] });
  await immediate(); // until readers have the new value: Today would ask again what has just been answered
}
