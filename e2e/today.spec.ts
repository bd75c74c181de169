import { expect, test } from './app';

test('a patient signs in, and no secret stays readable', async ({ page, server }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Logga in' }).click();
  await page.getByLabel('E-postadress').fill('today@example.com');
  await page.getByLabel('Lösenord').fill(server.password);
  await page.getByTestId('doLogin').click();
  await expect(page.getByText('Hej, Astrid')).toBeVisible();

  const readable = await page.evaluate(() => {
    const { platform } = globalThis as unknown as { platform: Record<string, { log: () => unknown }> };
    return JSON.stringify([Object.entries(localStorage), platform.crashReports?.log(), platform.analytics?.log()]);
  });
  expect(readable).not.toContain(server.password);
  expect(readable).not.toMatch(/eyJ[\w-]+\./); // the beginning of every token
});
