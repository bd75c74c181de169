import type { Page } from '@playwright/test';

import { expect, pressAgain, test } from './app';

const password = 'mjuka knän 7';

interface LogEntry {
  crumb?: { category: string; data?: { name?: string } };
}
const crashReports = (page: Page) =>
  page.evaluate(() => (globalThis as { platform?: { crashReports: { log(): LogEntry[] } } }).platform?.crashReports.log() ?? []);
/** The screens that the patient has come to since the page was loaded. */
const screens = async (page: Page) =>
  (await crashReports(page)).flatMap(({ crumb }) => (crumb?.category === 'navigation' ? [crumb.data?.name] : []));

async function acceptTerms(page: Page) {
  await expect(page.getByRole('heading', { name: 'Innan vi börjar behöver vi ditt samtycke' })).toBeVisible();
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await page.getByRole('button', { name: 'Fortsätt' }).last().click();
}

async function fillIn(page: Page, email: string) {
  await page.getByPlaceholder('Förnamn').fill('Anna');
  await page.getByPlaceholder('Efternamn').fill('Berg');
  await page.getByPlaceholder('Vad vill du bli kallad?').fill('Ann '); // phone keyboards add the blank
  await page.getByPlaceholder('E-postadress').fill(email);
  await page.getByPlaceholder('Telefonnummer').fill('0701234567');
}

for (const reloads of [false, true]) {
  test(`a sign-up that breaks half-way is finished ${reloads ? 'after a reload' : 'with the next try'}`, async ({ page, server }) => {
    await server.rule({ method: 'PUT', path: '/web/patient_onboarding', status: 500, times: 1 });
    await page.goto('/');
    await page.getByRole('button', { name: 'Skapa konto' }).click();
    await fillIn(page, 'anna.berg@example.com');
    await page.goBack(); // all that was typed is there again, but for the password
    await pressAgain(page.getByRole('button', { name: 'Skapa konto' }));
    await page.getByPlaceholder(/^Lösenord/).fill(password);
    await page.getByRole('button', { name: 'Fortsätt' }).click();
    await acceptTerms(page);

    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    expect(JSON.stringify(await crashReports(page))).not.toContain(password);
    expect(page.url()).toBe(`${server.url}/`);

    if (reloads) {
      await page.reload();
      await expect(page.getByPlaceholder('E-postadress')).toHaveValue('anna.berg@example.com');
      await expect(page.getByPlaceholder(/^Lösenord/)).toHaveCount(0);
      await page.getByPlaceholder('Förnamn').fill('Anna');
      await page.getByPlaceholder('Efternamn').fill('Berg');
      await page.getByPlaceholder('Vad vill du bli kallad?').fill('Ann');
      await page.getByPlaceholder('Telefonnummer').fill('0701234567');
      await page.getByRole('button', { name: 'Fortsätt' }).click();
      await acceptTerms(page);
    } else {
      await pressAgain(page.getByRole('button', { name: 'Fortsätt' }).last());
    }

    await expect.poll(async () => (await screens(page)).join()).toContain('Onboarding');
    expect(await server.received('POST', '/auth/email/sign_up')).toHaveLength(1);
    const sent = await server.received('PUT', '/web/patient_onboarding');
    expect(sent.map(({ status }) => status)).toEqual([500, 200]);
    expect(sent[1]?.body).toEqual(sent[0]?.body);
    expect(sent[0]?.body).toMatchObject({ email: 'anna.berg@example.com', preferred_name: 'Ann', npo_consent: true, country_code: 'SE' });
  });
}

test('entries stay as they are while they are sent, and a correction made afterwards counts', async ({ page, server }) => {
  const email = page.getByPlaceholder('E-postadress');
  await server.rule({ path: '/web/auth/email', delay_ms: 1000, times: 1 });
  await server.rule({ method: 'POST', path: '/auth/email/sign_up', status: 500, delay_ms: 1500, times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skapa konto' }).click();
  await fillIn(page, 'anna.breg@example.com');
  await page.getByPlaceholder(/^Lösenord/).fill(password);
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await expect(email).not.toBeEditable();
  await acceptTerms(page);
  await page.goBack();
  await expect(email).not.toBeEditable();

  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await email.click();
  const cross = page.getByRole('button', { name: 'Rensa' });
  await cross.click({ delay: 100 }); // a mouse
  await expect(email).toHaveValue('');
  await page.keyboard.type('anna.breg', { delay: 70 }); // as a person types: a sooner tap on the cross counts as a slip
  await cross.tap();
  await expect(email).toHaveValue('');
  await page.keyboard.type('anna.berg@example.com');
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await acceptTerms(page);
  await expect.poll(() => server.received('PUT', '/web/patient_onboarding')).toHaveLength(1);
  expect((await server.received('POST', '/auth/email/sign_up')).at(-1)?.body).toMatchObject({ email: 'anna.berg@example.com' });
});

test('a sign-up that was closed while it was sent signs nobody in, and can be finished', async ({ page, server }) => {
  await server.rule({ method: 'POST', path: '/auth/sign_in', delay_ms: 1000, times: 1 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Skapa konto' }).click();
  await fillIn(page, 'anna.berg@example.com');
  await page.getByPlaceholder(/^Lösenord/).fill(password);
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  const [asked, answered] = [page.waitForRequest(/\/auth\/sign_in$/), page.waitForResponse(/\/auth\/sign_in$/)];
  await acceptTerms(page);
  await asked;
  await page.getByRole('button', { name: 'Stäng' }).last().click();
  await answered;

  await pressAgain(page.getByRole('button', { name: 'Skapa konto' }));
  await page.getByPlaceholder(/^Lösenord/).fill(password);
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await acceptTerms(page);
  await expect.poll(() => server.received('PUT', '/web/patient_onboarding')).toHaveLength(1);
  expect(await server.received('POST', '/auth/sign_in')).toHaveLength(2);
});
