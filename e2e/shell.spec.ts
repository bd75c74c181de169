import { expect, leaveAndReturn, test } from './app';

const greeting = 'Hej, Bengt';

test('maintenance comes and goes when the patient returns, without asking for the account meanwhile', async ({ openAs, server }) => {
  const page = await openAs('knee');
  await expect(page.getByText(greeting)).toBeVisible();
  const asked = async () => (await server.received('GET', '/api/me')).length;
  const before = await asked();

  await server.steer('PATCH', 'settings', { component_status: { app: 'under_maintenance' } });
  await leaveAndReturn(page);
  await expect(page.getByText('Underhåll pågår')).toBeVisible();
  expect(await asked()).toBe(before);

  await server.steer('PATCH', 'settings', { component_status: { app: 'operational' } });
  await leaveAndReturn(page);
  await expect(page.getByText(greeting)).toBeVisible();
});

test('an app that is too old shows the way to the store until it is accepted again', async ({ openAs, server }) => {
  const page = await openAs('knee');
  await expect(page.getByText(greeting)).toBeVisible();
  await server.steer('PATCH', 'settings', { lowest_version: '99.0.0' });
  await leaveAndReturn(page);
  await expect(page.getByText('Dags att uppdatera appen')).toBeVisible();
  await server.steer('PATCH', 'settings', { lowest_version: '0.0.0' });
  await leaveAndReturn(page);
  await expect(page.getByText(greeting)).toBeVisible();
});

test('one failure of the service at the start offers another try, a later one is not noticed', async ({ openAs, server }) => {
  await server.rule({ method: 'GET', path: '/api/me', status: 503 });
  const page = await openAs('knee');
  await page.getByRole('button', { name: 'Försök igen' }).click();
  await expect(page.getByText(greeting)).toBeVisible();

  await server.rule({ method: 'GET', path: '/api/me', status: 503 });
  await leaveAndReturn(page);
  await expect(page.getByText(greeting)).toBeVisible();
});

test('a lost sign-in says so once and leads to the first page, with nothing left of the secrets', async ({ openAs, server }) => {
  const page = await openAs('knee');
  await expect(page.getByText(greeting)).toBeVisible();
  await server.steer('POST', 'patients/102/revoke_tokens');
  await leaveAndReturn(page);
  await page.getByTestId('alertButton-0').click();
  await expect(page.getByRole('button', { name: 'Skapa konto' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Skapa konto' })).toBeVisible();
});

test('a link from outside opens once, after signing in', async ({ page, server }) => {
  await page.goto('/#/app/activity/functionality');
  await page.getByRole('button', { name: 'Logga in' }).click();
  await page.getByLabel('E-postadress').fill('today@example.com');
  await page.getByLabel('Lösenord').fill(server.password);
  await page.getByTestId('doLogin').click();
  await expect(page.getByText('Res dig i 30 sekunder').first()).toBeVisible();
  expect(page.url()).not.toContain('functionality');
});
