import { closeSummary, expect, followLink, leaveAndReturn, pressAgain, signIn, tapMessage, test } from './app';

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

test('the keyboard finds nothing of the tabs that are closed', async ({ openAs }) => {
  const page = await openAs('knee');
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Min sida' }).click();
  await expect(page.getByText(greeting)).toBeHidden();
  await page.getByRole('tab', { name: 'I dag' }).click();
  await expect(page.getByText(greeting)).toBeVisible();
});

test('an app that is too old shows the way to the store until it is accepted again', async ({ openAs, page, server }) => {
  await server.steer('PATCH', 'settings', { lowest_version: '99.0.0' });
  await server.rule({ path: '/stand-in/store_version', delay_ms: 1000 });
  const storeAnswered = page.waitForResponse(/store_version/);
  await openAs('knee');
  await storeAnswered;
  await expect(page.getByText('Dags att uppdatera appen')).toBeVisible();
  await page.waitForTimeout(200); // what the late answer could have brought back would stand by now
  await expect(page.getByText('Dags att uppdatera appen')).toBeVisible();

  await server.steer('PATCH', 'settings', { lowest_version: '0.0.0' });
  await leaveAndReturn(page);
  await expect(page.getByText(greeting)).toBeVisible();
});

test('one failure of the service at the start offers another try, a later one is not noticed', async ({ openAs, server }) => {
  await server.rule({ method: 'GET', path: '/api/me', status: 503 });
  const page = await openAs('knee');
  await expect(page.getByText('Försök igen senare.')).toBeVisible(); // the patient's connection is not to blame
  await page.getByRole('button', { name: 'Försök igen' }).click();
  await expect(page.getByText(greeting)).toBeVisible();

  await server.rule({ method: 'GET', path: '/api/me', status: 503 });
  await leaveAndReturn(page);
  await expect(page.getByText(greeting)).toBeVisible();
});

for (const [next, name] of [
  ['knee', 'Bengt'],
  ['hip', 'Cecilia'],
] as const) {
  const finds = next === 'knee' ? 'the same patient finds their settings' : 'another patient finds nothing of the first';
  test(`after a lost sign-in ${finds}`, async ({ openAs, server }) => {
    const page = await openAs('knee');
    const lastSummary = () => page.evaluate(() => localStorage.getItem('WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID'));
    await closeSummary(page);
    await expect.poll(lastSummary).not.toBeNull();
    const kept = await lastSummary();

    await server.steer('POST', 'patients/102/revoke_tokens');
    await leaveAndReturn(page);
    await expect(page.getByText('Du har loggats ut')).toBeVisible();
    await leaveAndReturn(page);
    await expect(page.getByTestId('alertButton-0')).toHaveCount(1);
    await page.getByTestId('alertButton-0').click();
    await signIn(page, next, server.password);
    await expect(page.getByText(`Hej, ${name}`)).toBeVisible();
    expect(await lastSummary()).toBe(next === 'knee' ? kept : null);
  });
}

test('a link from outside opens once, after signing in', async ({ page, server }) => {
  await page.goto('/#/app/activity/functionality');
  await signIn(page, 'today', server.password);
  await expect(page.getByRole('button', { name: 'Starta testet' })).toBeVisible();
  expect(page.url()).not.toContain('functionality');

  await page.reload();
  await expect(page.getByRole('tab', { name: 'I dag' })).toBeVisible();
});

test('a link whose activity is found late does not interrupt another one that was begun', async ({ openAs, server }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await server.rule({ path: '/web/patients/*/activities/current', delay_ms: 2000 });
  const found = page.waitForResponse(/activities\/current/);
  await followLink(page, 'activity/functionality');
  await page.getByRole('button', { name: /^Övning ?Stå på ett ben/ }).click();
  await found;
  await page.waitForTimeout(500);
  await expect(page.getByRole('button', { name: 'Fortsätt' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Starta testet' })).toHaveCount(0);
});

test('a message whose activity is found late opens it once the patient is back on Today', async ({ openAs, page, server }) => {
  await server.rule({ path: '/web/patients/*/activities/current', delay_ms: 2500 });
  const found = page.waitForResponse(/activities\/current/);
  await openAs('intro');
  await page.getByRole('tab', { name: 'I dag' }).waitFor();
  await tapMessage(page, { type: 'physical_examination_nudge' });
  await page.getByRole('tab', { name: 'Min sida' }).click();
  await found;
  await page.waitForTimeout(500);
  const examination = page.getByRole('button', { name: 'Jag har blivit undersökt' });
  await expect(examination).toBeHidden();
  await page.getByRole('tab', { name: 'I dag' }).click();
  await expect(examination).toBeVisible();
});

test('a language whose words cannot be fetched is told, and can be chosen again', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Sverige' }).click();
  await expect(page.getByRole('button', { name: 'France' })).toBeVisible(); // its code is fetched now
  await page.route(/\.js$/, route => route.abort());
  await page.getByRole('button', { name: 'France' }).click();
  await expect(page.getByRole('dialog', { name: 'Ingen internetanslutning' })).toBeVisible();
  await page.unroute(/\.js$/);
  await page.getByRole('button', { name: 'OK' }).click();
  await pressAgain(page.getByRole('button', { name: 'France' }));
  await expect(page.getByRole('button', { name: 'Se connecter' })).toBeVisible();
});

test('a page that cannot be fetched says so, and leads back', async ({ page }) => {
  await page.route(/SignupSwitchNavigator/, route => route.abort());
  await page.goto('/');
  await page.getByRole('button', { name: 'Skapa konto' }).click();
  await expect(page.getByText('Något gick tyvärr fel')).toBeVisible();
  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('button', { name: 'Logga in' }).click();
  await expect(page.getByLabel('E-postadress')).toBeVisible();
});

test('Today waits for no code that other screens share, and these fetch it once there is a connection', async ({ openAs, page }) => {
  let ofToday: string | undefined;
  await page.route(/\/shared-/, route =>
    (ofToday ??= route.request().url()) === route.request().url() ? route.continue() : route.abort(),
  );
  await openAs('intro');
  await page.getByText('Så kan Korvana hjälpa dig').click();
  const again = page.getByRole('button', { name: 'Försök igen' });
  await expect(again).toBeVisible();
  await page.unroute(/\/shared-/);
  await again.click();
  await expect(page.getByRole('button', { name: 'Nästa' })).toBeVisible();
});

for (const { lacks, missing, sent, says, again } of [
  { lacks: 'the code of the app', missing: /_expo/, says: 'Ingen internetanslutning', again: 'Försök igen' },
  {
    lacks: 'code for which its host sends a page',
    missing: /_expo/,
    sent: '<html></html>',
    says: 'Ingen internetanslutning',
    again: 'Försök igen',
  },
  { lacks: 'every script', missing: /\.js$/, says: 'No internet connection', again: 'Try again' },
]) {
  test(`a page that lacks ${lacks} offers another try`, async ({ page }) => {
    await page.route(missing, route => (sent ? route.fulfill({ contentType: 'text/html', body: sent }) : route.abort()));
    await page.goto('/');
    await page.evaluate(() => document.getAnimations().forEach(waiting => waiting.finish()));
    await page.getByText(says).waitFor();
    await page.unroute(missing);
    await page.getByRole('button', { name: again }).click();
    await expect(page.getByRole('button', { name: 'Skapa konto' })).toBeVisible();
  });
}

for (const fails of ['read', 'run'])
  test(`a browser too old to ${fails} the code of the app is told so`, async ({ page }) => {
    if (fails === 'run') await page.addInitScript(() => Reflect.deleteProperty(Array.prototype, 'findLastIndex'));
    else await page.route(/_expo.*index/, route => route.fulfill({ contentType: 'text/javascript', body: 'newest ?? = syntax' }));
    await page.goto('/');
    await expect(page.getByText('Din webbläsare är för gammal.')).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(0); // another try would end alike
  });
