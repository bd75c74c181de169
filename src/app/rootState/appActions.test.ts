import { getAppConfig } from '@/core/config/appConfig';
import { registerDevice } from '@/core/push/registration';
import { Status } from '@/core/root/status';
import { configureAuthApi } from '@/core/server/api';
import { RequestError } from '@/core/server/errors';
import { signInToPage } from '@/core/session/pageSignIn';
import { clearStorage, getStorageValue, setStorageValue } from '@/core/storage/storage';
import { push } from '@/platform/push';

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

  const loadSlowly = () => loadTexts.mockImplementationOnce(() => new Promise(done => setTimeout(done, 100)));
  loadSlowly();
  await Promise.all([changeMarket('SE'), changeMarket('FR')]); // thought better of it while the words were on their way
  expect(store.getState().appConfig).toMatchObject({ market: 'FR' });
  loadSlowly();
  await Promise.all([changeMarket('SE'), changeLocale('en-SE')]);
  expect(store.getState().appConfig).toMatchObject({ market: 'SE', locale: 'en-SE' });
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

test('a record that was read before a newer one does not take its place when it comes last', async () => {
  const server = playServer();
  const store = createRootStore();
  const { authenticate, refreshUser } = createAppActions(store);
  const { api, user } = await authenticate(await getAppConfig('SE'), server.signIn('intro'));
  const isWaiting = () => store.getState().user?.patient_profile.physical_examination_pending;
  const record = { data: { ...user, patient_profile: { ...user.patient_profile, physical_examination_pending: true } } };
  const rule = { method: 'GET', path: '/api/me', answer: record, delay_ms: 300 };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(rule) });
  const late = refreshUser(api);
  const change = { user: { patient_profile: { physical_examination_pending: false } } };
  await server.request(`/dev/patients/${user.id}`, { method: 'PATCH', body: JSON.stringify(change) });
  await refreshUser(api);
  expect(isWaiting()).toBe(false);
  await late;
  expect(isWaiting()).toBe(false);
});

test('who stays signed in because the sign-out failed goes on getting messages, however late the device was unregistered', async () => {
  const server = playServer({ 'POST /auth/sign_out': 500 });
  await server.request('/dev/rules', {
    method: 'POST',
    body: JSON.stringify({ method: 'DELETE', path: '/web/push_notification_tokens/*', delay_ms: 4000 }),
  });
  const actions = createAppActions(createRootStore());
  const signIn = server.signIn('today');
  const appConfig = await getAppConfig('SE');
  const { api, user } = await actions.authenticate(appConfig, signIn);
  await registerDevice(api, user.id);
  await setStorageValue('REFRESH_TOKEN', signIn.refreshToken);

  await expect(actions.logout(configureAuthApi({ ...appConfig, ...signIn }), signIn.authHeaders)).rejects.toThrow();
  await new Promise(done => setTimeout(done, 2000));
  expect(server.world.byEmail('today@example.com')?.pushTokens).toHaveLength(1);
});

describe('the next patient on a device gets no messages of the last one, and no page that knows them, after', () => {
  type Actions = ReturnType<typeof createAppActions>;
  const ends: Record<string, (actions: Actions, signInAsOther: () => void) => void> = {
    'a sign-out that the service only half noticed': ({ logout }) => void logout(),
    'a closed account': ({ reset }) => reset(),
    'a lost sign-in': ({ authenticationLost }) => authenticationLost(),
    'a first page that did not come': (_actions, signInAsOther) => signInAsOther(),
  };

  test.each(Object.keys(ends))('%s', async name => {
    const server = playServer({ 'DELETE /web/push_notification_tokens/*': 500 });
    const store = createRootStore();
    const actions = createAppActions(store);
    const appConfig = await getAppConfig('SE');
    await actions.authenticate(appConfig, server.signIn('today'));
    await setStorageValue('PUSH_TOKEN_ID', 7);
    await signInToPage('/booking/17', { rkv_auth_type: 'new' });
    expect(document.cookie).toContain('rkv_auth_type');
    const address = await push.getToken();

    ends[name]?.(actions, () => void actions.authenticate(appConfig, server.signIn('intro')));
    await vi.waitFor(() => expect([Status.RESET, Status.AUTHENTICATION_LOST]).toContain(store.getState().status));
    await vi.waitFor(async () => expect(await push.getToken()).not.toBe(address));
    expect(document.cookie).not.toContain('rkv_auth_type');
  });

  test('two presses on "Log out", of which the second would fail', async () => {
    const server = playServer({ 'POST /auth/sign_out': [200, 500] });
    const actions = createAppActions(createRootStore());
    const signIn = server.signIn('today');
    const appConfig = await getAppConfig('SE');
    await actions.authenticate(appConfig, signIn);
    const authApi = configureAuthApi({ ...appConfig, ...signIn });
    vi.spyOn(push, 'deleteToken').mockReturnValue(new Promise(() => {})); // takes as long as it may
    await Promise.all([actions.logout(authApi, signIn.authHeaders), actions.logout(authApi, signIn.authHeaders)]);
    vi.restoreAllMocks();
    expect(server.received('POST /web/users/*/push_notification_tokens')).toHaveLength(0);
  });

  test('a push service that does not answer, which holds nobody up', async () => {
    vi.spyOn(push, 'deleteToken').mockReturnValue(new Promise(() => {}));
    const store = createRootStore();
    createAppActions(store).reset();
    await vi.waitFor(() => expect(store.getState().status).toBe(Status.RESET), { timeout: 4000 });
    vi.restoreAllMocks();
  });
});
