import { getAppConfig } from '@/core/config/appConfig';
import { Status } from '@/core/root/status';
import { RequestError } from '@/core/server/errors';
import { clearStorage, getStorageValue, setStorageValue } from '@/core/storage/storage';

import { playServer } from '../../../test/playServer';
import { createAppActions } from './appActions';
import { createRootStore } from './store';

const { loadTexts } = vi.hoisted(() => ({ loadTexts: vi.fn<() => Promise<void>>() }));
vi.mock('@/localisation/tables', async original => ({ ...(await original<object>()), loadTexts }));

afterEach(clearStorage);

test('a country or language whose words cannot be fetched is not stored; a new country begins with its own language', async () => {
  await setStorageValue('SELECTED_MARKET', 'SE');
  await setStorageValue('SELECTED_LOCALE', 'en-SE');
  const store = createRootStore();
  const { changeMarket, changeLocale } = createAppActions(store);
  const stored = () => Promise.all([getStorageValue('SELECTED_MARKET'), getStorageValue('SELECTED_LOCALE')]);

  loadTexts.mockRejectedValue(new RequestError());
  await expect(changeMarket('FR')).rejects.toThrow(RequestError);
  await expect(changeLocale('sv-SE')).rejects.toThrow(RequestError);
  expect(await stored()).toEqual(['SE', 'en-SE']);

  loadTexts.mockResolvedValue();
  await changeMarket('FR');
  expect(store.getState().appConfig).toMatchObject({ market: 'FR', locale: 'fr-FR' });
  expect(await stored()).toEqual(['FR', undefined]);
});

test('the app starts afresh when somebody else signs in on the same page', async () => {
  const server = playServer();
  const store = createRootStore();
  const { authenticate } = createAppActions(store);
  const appConfig = await getAppConfig('SE');
  await authenticate(appConfig, server.signIn('today'));
  await setStorageValue('GROUPS_GUIDE_VIEWED', true);

  const other = server.signIn('intro');
  void authenticate(appConfig, other);
  await vi.waitFor(() => expect(store.getState().status).toBe(Status.RESET));
  expect(await getStorageValue('AUTHENTICATION_HEADERS')).toEqual(other.authHeaders);
  expect(await getStorageValue('GROUPS_GUIDE_VIEWED')).toBeUndefined();
});
