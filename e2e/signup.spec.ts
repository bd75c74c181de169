import type { Page } from '@playwright/test';

import { expect, test } from './app';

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

for (const reloads of [false, true]) {
  test(`a sign-up that breaks half-way is finished ${reloads ? 'after a reload' : 'with the next try'}`, async ({ page, server }) => {
    await server.rule({ method: 'PUT', path: '/web/patient_onboarding', status: 500, times: 1 });
    await page.goto('/');
    await page.getByRole('button', { name: 'Skapa konto' }).click();
    await page.getByPlaceholder('Förnamn').fill('Anna');
    await page.getByPlaceholder('Efternamn').fill('Berg');
    await page.getByPlaceholder('Vad vill du bli kallad?').fill('Ann');
    await page.getByPlaceholder('E-postadress').fill('anna.berg@example.com');
    await page.getByPlaceholder('Telefonnummer').fill('0701234567');
    await page.goBack(); // all that was typed is there again, but for the password
    await page.getByRole('button', { name: 'Skapa konto' }).click();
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
      await page.getByRole('button', { name: 'Fortsätt' }).last().click();
    }

    await expect.poll(async () => (await screens(page)).at(-1)).toContain('Onboarding');
    expect(await server.received('POST', '/auth/email/sign_up')).toHaveLength(1);
    const sent = await server.received('PUT', '/web/patient_onboarding');
    expect(sent.map(({ status }) => status)).toEqual([500, 200]);
    expect(sent[1]?.body).toEqual(sent[0]?.body);
    expect(sent[0]?.body).toMatchObject({ email: 'anna.berg@example.com', preferred_name: 'Ann', npo_consent: true, country_code: 'SE' });
  });
}
