import type { Page, Request } from '@playwright/test';

import { expect, pressAgain, signIn, test } from './app';

/** Everything that somebody could read who gets hold of the browser or of what the app tells its services. */
const readable = (page: Page) =>
  page.evaluate(() => {
    const { crashReports, analytics, experiments } = (globalThis as unknown as { platform: Record<string, { log(): unknown }> }).platform;
    const told = [crashReports, analytics, experiments].map(service => service?.log());
    return JSON.stringify([localStorage, sessionStorage, document.cookie, told]);
  });

/** The tokens that the server gives out from now on. */
function tokens(page: Page) {
  const given: string[] = [];
  page.on('requestfinished', async (request: Request) => {
    if (!request.url().endsWith('/sign_in')) return;
    const body = (await (await request.response())?.json()) as { result?: Record<string, string> } | undefined;
    given.push(...Object.values(body?.result ?? {}));
  });
  return given;
}

const landing = (page: Page) => page.getByRole('button', { name: 'Skapa konto' });
const today = (page: Page) => page.getByText('Hej, Karin');

async function expectUnreadable(page: Page, secrets: string[]) {
  const found = await readable(page);
  for (const secret of secrets) expect(found).not.toContain(secret);
}

for (const { who, patient, typed, status, says, out } of [
  { who: 'a wrong password', patient: 'intro', typed: 'fel lösenord 1', says: 'Fel e-postadress eller lösenord', out: 'Logga in' },
  { who: 'a physiotherapist', patient: 'therapist', says: 'Appen är till för patienter', out: 'OK' },
  { who: 'an expired password', patient: 'expired', says: 'Ditt lösenord har gått ut', out: 'Nytt lösenord' },
  { who: 'a failing server', patient: 'intro', status: 500, says: 'Något gick tyvärr fel', out: 'OK' },
]) {
  test(`a sign-in that fails because of ${who} says so, offers a way on and leaves nothing behind`, async ({ page, server }) => {
    const given = tokens(page);
    if (status) await server.rule({ method: 'POST', path: '/auth/sign_in', status });
    await page.goto('/');
    await signIn(page, patient, typed ?? server.password);
    await expect(page.getByText(says)).toBeVisible();
    await expect(page.getByRole('button', { name: out, exact: true }).last()).toBeEnabled();
    expect(given).toHaveLength(patient === 'therapist' ? 2 : 0);
    await expectUnreadable(page, [typed ?? server.password, ...given]);

    await page.reload();
    await expect(landing(page)).toBeVisible();
  });
}

test('a sign-in that was closed while it was sent does not disturb the next one', async ({ page, server }) => {
  await server.rule({ method: 'POST', path: '/auth/sign_in', delay_ms: 3000, times: 1 });
  await page.goto('/');
  const late = page.waitForResponse(/\/auth\/sign_in$/);
  await signIn(page, 'today', server.password);
  await page.getByRole('button', { name: 'Stäng' }).click();
  await signIn(page, 'intro', server.password);
  await expect(today(page)).toBeVisible();

  await late;
  await page.waitForTimeout(500);
  const opened = await server.received('GET', '/api/me');
  expect(new Set(opened.map(({ patient }) => patient)).size).toBe(1);
  await expect(today(page)).toBeVisible();
});

test('a patient gets in after signing in, although their record cannot be read a second time', async ({ page, server }) => {
  let isRead = false;
  await page.route('**/api/me', route => {
    if (isRead) return route.abort();
    isRead = true;
    return route.fallback();
  });
  await page.goto('/');
  await signIn(page, 'intro', server.password);
  await expect(today(page)).toBeVisible();
});

test('a remembered personal number is readable nowhere', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('DEBUG_AUTH_METHOD', '"bankid"'));
  await page.goto('/');
  await page.getByRole('button', { name: 'Logga in med BankID' }).click();
  await page.getByTestId('personalNumberInput').pressSequentially('191212121717');
  await page.getByRole('button', { name: 'Logga in med BankID' }).last().click();
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage))).toContain('platform.protected.PERSONAL_NUMBER');
  expect((await readable(page)).replaceAll('-', '')).not.toContain('1212121717');
});

test('a patient who opens the app offline stays signed in, and misses nothing later', async ({ openAs }) => {
  const page = await openAs('intro');
  await expect(today(page)).toBeVisible();
  const service = /:\d+\/(web|api|auth|stand-in)\//;
  await page.route(service, route => route.abort());
  await page.reload();
  const again = page.getByRole('button', { name: 'Försök igen' });
  await again.click();
  await expect(again).toBeVisible(); // still offline
  await page.unroute(service);
  await pressAgain(again);
  await expect(today(page)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Butik' })).toBeVisible();
});

test('logging out ends the sign-in on the server and leaves nothing of the patient, older copies included', async ({ page, server }) => {
  const given = tokens(page);
  await page.goto('/');
  await signIn(page, 'intro', server.password);
  await expect(today(page)).toBeVisible();
  await expectUnreadable(page, [server.password, ...given]);
  await page.evaluate(() => localStorage.setItem('AUTHENTICATION_HEADERS', '{"Authorization":"JWT of.an.older"}'));

  await page.getByText('Min sida').click();
  await page.getByRole('button', { name: 'Inställningar' }).click();
  await server.rule({ method: 'DELETE', path: '/web/push_notification_tokens/*', delay_ms: 60_000 }); // nobody waits for that
  const signOut = page.waitForRequest(request => request.url().endsWith('/auth/sign_out') && request.method() === 'POST');
  await page.getByRole('button', { name: 'Logga ut' }).click();
  expect(Object.values((await signOut).postDataJSON() as object)).toEqual(given);

  await expect(landing(page)).toBeVisible();
  await page.reload();
  await expect(landing(page)).toBeVisible();
  const left = await page.evaluate(() => Object.keys(localStorage).toSorted());
  expect(left).toEqual(['ACCESSIBILITY_SETTINGS', 'INSTALLED', 'platform.analytics', 'platform.device', 'platform.push']); // the device's own
});

test('a damaged sign-in ends instead of stopping every start', async ({ page }) => {
  await page.goto('/');
  await expect(landing(page)).toBeVisible();
  await page.evaluate(() => localStorage.setItem('AUTHENTICATION_HEADERS', '{"Authorization":"JWT damaged"}'));
  await page.reload();
  await page.getByTestId('alertButton-0').click();
  await expect(landing(page)).toBeVisible();
});
