import AsyncStorage from '@react-native-async-storage/async-storage';

import { crashReports } from '@/platform/crashReports';
import { protectedStore } from '@/platform/protectedStore';
import { clearStorage, getStorageValue, removeStorageValue, setStorageValue, updateStorageValue } from './storage';

const oldSignIn = { Authorization: 'JWT old' };
const newSignIn = { Authorization: 'JWT new' };

beforeEach(async () => {
  await clearStorage();
  await AsyncStorage.setItem('INSTALLED', 'true');
});
afterEach(() => vi.restoreAllMocks());

test('a sign-in left in the clear moves into protected storage, and logging out ends it', async () => {
  await AsyncStorage.setItem('AUTHENTICATION_HEADERS', JSON.stringify(oldSignIn));
  expect(await getStorageValue('AUTHENTICATION_HEADERS')).toEqual(oldSignIn);
  expect(await AsyncStorage.getItem('AUTHENTICATION_HEADERS')).toBeNull();

  await clearStorage();
  expect(await getStorageValue('AUTHENTICATION_HEADERS')).toBeUndefined();
});

test('the newer sign-in wins over one left in the clear', async () => {
  await setStorageValue('AUTHENTICATION_HEADERS', newSignIn);
  await AsyncStorage.setItem('AUTHENTICATION_HEADERS', JSON.stringify(oldSignIn));
  expect(await getStorageValue('AUTHENTICATION_HEADERS')).toEqual(newSignIn);

  await AsyncStorage.setItem('AUTHENTICATION_HEADERS', JSON.stringify(oldSignIn));
  await removeStorageValue('AUTHENTICATION_HEADERS');
  expect(await getStorageValue('AUTHENTICATION_HEADERS')).toBeUndefined();
});

test('logging out succeeds although nothing can be removed', async () => {
  await setStorageValue('REFRESH_TOKEN', 'refresh');
  await setStorageValue('GROUPS_VIEWED', true);
  await setStorageValue('SHOW_TIME_TRAVEL', true);
  vi.spyOn(protectedStore, 'remove').mockRejectedValue(new Error('locked'));
  vi.spyOn(AsyncStorage, 'multiRemove').mockRejectedValue(new Error('full'));

  await clearStorage();
  expect(await getStorageValue('REFRESH_TOKEN')).toBeUndefined();
  expect(await getStorageValue('GROUPS_VIEWED')).toBeUndefined();
  expect(await getStorageValue('SHOW_TIME_TRAVEL')).toBe(true); // a developer's switch stays
});

/** The storage of an app that has just been opened. */
async function openStorage() {
  vi.resetModules();
  vi.doMock('@/platform/protectedStore', () => ({ protectedStore }));
  const storage = await import('./storage');
  vi.doUnmock('@/platform/protectedStore');
  return storage;
}

test('no secret of an older version waits in the clear until it is needed', async () => {
  await AsyncStorage.setItem('REFRESH_TOKEN', '"refresh"');
  const { getStorageValue: read } = await openStorage();
  await read('SELECTED_MARKET');
  expect(await AsyncStorage.getItem('REFRESH_TOKEN')).toBeNull();
  expect(await read('REFRESH_TOKEN')).toBe('refresh');
});

test('whoever installs the app anew is not signed in as its former user', async () => {
  await AsyncStorage.clear();
  await protectedStore.set('AUTHENTICATION_HEADERS', JSON.stringify(oldSignIn));
  expect(await (await openStorage()).getStorageValue('AUTHENTICATION_HEADERS')).toBeUndefined();
});

test('an unusable value reads as the default and is reported', async () => {
  const capture = vi.spyOn(crashReports, 'capture');
  await AsyncStorage.setItem('SELECTED_MARKET', '"US"');
  await AsyncStorage.setItem('STARTUP_TIMES', 'no JSON');
  expect(await getStorageValue('SELECTED_MARKET')).toBeUndefined();
  expect(await getStorageValue('STARTUP_TIMES')).toEqual([]);
  expect(capture.mock.calls).toMatchObject([
    [{ message: 'failed to parse SELECTED_MARKET' }, 'warning'],
    [{ message: 'failed to parse STARTUP_TIMES' }, 'warning'],
  ]);
});

test('quick changes of one list all survive', async () => {
  const add = (id: number) => updateStorageValue('GROUPS_POSTS_VIEWED', (ids = []) => [...ids, id]);
  await Promise.all([add(1), add(2), add(3)]);
  expect(await getStorageValue('GROUPS_POSTS_VIEWED')).toEqual([1, 2, 3]);
});

test('stored values leave no trace, not even when storing them fails', async () => {
  const recorded = [vi.spyOn(crashReports, 'breadcrumb'), vi.spyOn(crashReports, 'capture')];
  await setStorageValue('LAST_INCOMING_VOICE_CALL', { callerFirstName: 'Ann' });
  await getStorageValue('LAST_INCOMING_VOICE_CALL');
  await AsyncStorage.setItem('LAST_INCOMING_VOICE_CALL', '{"callerFirstName": Ann');
  await getStorageValue('LAST_INCOMING_VOICE_CALL');
  await setStorageValue('PERSONAL_NUMBER', '191212121212');
  await getStorageValue('PERSONAL_NUMBER');
  await protectedStore.set('PERSONAL_NUMBER', '191212121212,');
  await getStorageValue('PERSONAL_NUMBER');
  vi.spyOn(protectedStore, 'set').mockRejectedValueOnce(new Error('full'));
  await expect(setStorageValue('PERSONAL_NUMBER', '191212121212')).rejects.toThrow('full');

  const texts = recorded.flatMap(({ mock }) => mock.calls).map(([entry]) => JSON.stringify(entry));
  expect(texts).toHaveLength(9);
  expect(texts.join()).not.toMatch(/1912|Ann/);
  expect(JSON.stringify(Object.entries(localStorage))).not.toContain('1912');
});
