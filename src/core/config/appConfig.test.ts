import type { SettingName } from '@/platform/settings';

import { clearStorage, removeStorageValue, setStorageValue } from '../storage/storage';
import { getAppConfig } from './appConfig';
import type { Market } from './markets';

const build = (settings: Partial<Record<SettingName, string>>) => {
  globalThis.platformSettings = { API_ROOT: '', ...settings };
};

afterEach(async () => {
  globalThis.platformSettings = undefined;
  await clearStorage();
  await removeStorageValue('DEBUG_AUTH_METHOD');
  await removeStorageValue('DEBUG_NETWORK_CONFIG');
});

test.each([
  [undefined, '1', 'SE', 'bankid', 'sv-SE', 'api.eu.', 'korvana/app', false, true],
  [undefined, '', 'SE', 'email', 'sv-SE', 'api.eu-stage.', 'korvana-stage/app', false, true],
  ['FR', '1', 'FR', 'email', 'fr-FR', 'api.eu.', 'korvana/app', true, undefined],
  ['FR', '', 'FR', 'email', 'fr-FR', 'api.eu-stage.', 'korvana-stage/app', true, false],
  ['UK', '1', 'UK', 'email', 'en-GB', 'api.eu.', 'korvana/app', false, false],
  ['US', '1', 'US', 'email', 'en-US', 'api.us.', 'korvana/app-us', false, false],
  ['US', '', 'US', 'email', 'en-US', 'api.us-stage.', 'korvana-stage/app-us', false, false],
] as const)('market %s, production "%s"', async (chosen, production, market, method, locale, host, page, weekZeroUnlocked, dropIn) => {
  build({ PRODUCTION: production });
  const config = await getAppConfig(chosen);
  expect(config).toMatchObject({ market, locale, auth: { method }, weeklySummary: { sharing: 'disabled' } });
  expect([config.api_root, config.api_v2_root, config.auth_api_root]).toEqual(
    ['web', 'api', 'auth'].map(root => `https://${host}korvana.example/${root}`),
  );
  expect(`${config.statusPage.pageId}/${config.statusPage.componentId}`).toBe(page);
  expect(config.onboarding).toEqual({ weekZeroUnlocked, ...(dropIn !== undefined && { dropInCallEnabled: dropIn }) });
  expect(config.referral?.type).toBe(market === 'US' ? 'US' : undefined);
  expect(config.appInfoHeaders).toMatchObject({ 'kv-app-market': market, 'kv-app-hcp-label': 'empty' });
});

test('the build decides before the device, and the device before the market', async () => {
  await setStorageValue('SELECTED_LOCALE', 'en-SE');
  build({});
  expect((await getAppConfig('FR')).locale).toBe('en-SE');
  build({ LOCALE: 'es-US', BUILD_FOR_MARKET: 'US', API_ROOT: 'https://own.example' });
  expect(await getAppConfig('SE' satisfies Market)).toMatchObject({
    market: 'US',
    locale: 'es-US',
    api_root: 'https://own.example',
    api_v2_root: 'https://api.us-stage.korvana.example/api',
  });
});

test("developers' choices count in their builds only", async () => {
  const roots = { api_root: 'http://dev/web', api_v2_root: 'http://dev/api', auth_api_root: 'http://dev/auth' };
  await setStorageValue('DEBUG_NETWORK_CONFIG', roots);
  await setStorageValue('DEBUG_AUTH_METHOD', 'bankid');
  await setStorageValue('SELECTED_LOCALE', 'cimode');
  build({ API_ROOT: 'https://own.example' });
  expect(await getAppConfig()).toMatchObject({ api_root: 'https://own.example', auth: { method: 'email' } });
  build({ API_ROOT: 'https://own.example', DEBUG_INFO: 'true' });
  expect(await getAppConfig()).toMatchObject({ ...roots, auth: { method: 'bankid' }, locale: 'cimode' });
  build({ API_ROOT: 'https://own.example', DEBUG_INFO: 'true', PRODUCTION: 'true' });
  expect(await getAppConfig()).toMatchObject({ api_root: 'https://own.example', locale: 'sv-SE' });
});

test.each([
  [{ BUILD_FOR_MARKET: 'SE' }, 'unknown env BUILD_FOR_MARKET: SE'],
  [{ LOCALE: 'de' }, 'unknown env LOCALE: de'],
  [
    { AUTHENTICATION_METHOD: 'email', AUTHENTICATION_PASSWORD_RESET_URL: 'https://x', AUTHENTICATION_BANKID_REDIRECT_URL: '' },
    'unknown env AUTHENTICATION_* combination, AUTHENTICATION_METHOD=email',
  ],
])('a build that was made wrongly does not start: %o', async (settings, message) => {
  build(settings);
  await expect(getAppConfig()).rejects.toThrow(message);
});
