import { expect, test } from './app';

test.use({ settings: { PRODUCTION: 'true', DEBUG_INFO: 'true' } });

/** All that a developer could have left on the device. */
const leftBehind = {
  SHOW_DEVELOPER_TOOLS: true,
  SHOW_TIME_TRAVEL: true,
  DEBUG_AUTH_METHOD: 'email',
  DEBUG_APP_VERSION: '0.0.1',
  DEBUG_NETWORK_CONFIG: { api_root: 'http://other.test', api_v2_root: 'http://other.test', auth_api_root: 'http://other.test' },
  FORCED_EXPERIMENTS: { invite_a_friend: { variant: 'variant_1' } },
};
const tools = /debug|travel by|skip health/i;

test('a build for patients shows nothing of the developers’ tools and keeps to its own server, whatever is stored', async ({
  page,
  openAs,
  server,
}) => {
  const elsewhere: string[] = [];
  page.on('request', request => {
    if (!/^(http:\/\/localhost|data:|blob:)/.test(request.url())) elsewhere.push(request.url());
  });
  await page.addInitScript(stored => {
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify(value));
  }, leftBehind);
  const noTools = () => expect(page.getByRole('button', { name: tools })).toHaveCount(0);

  await page.goto('/');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await noTools();

  await server.steer('PATCH', 'patients/101', { user: { patient_profile: { feature_flags: ['TREATMENT_SWITCHING_ENABLED'] } } });
  await openAs('today');
  await expect(page.getByText('Hej, Astrid')).toBeVisible();
  await noTools();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await page.getByRole('tab', { name: 'Min sida' }).click();
  await expect(page.getByText('Behandlingsplan')).toBeVisible();
  await noTools();
  await page.getByTestId('settingsButton').click();
  await expect(page.getByTestId('closeSettings')).toBeVisible();
  await noTools();
  expect(elsewhere).toEqual([]);
});
