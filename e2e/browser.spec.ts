import { expect, leaveAndReturn, signIn, test } from './app';

test('a tab whose patient has signed out in another one shows nothing of them, and leaves the next patient signed in', async ({
  openAs,
  server,
}) => {
  const page = await openAs('intro');
  const other = await page.context().newPage();
  await other.goto('/');
  await expect(other.getByText('Hej, Karin')).toBeVisible();

  await page.getByText('Min sida').click();
  await page.getByRole('button', { name: 'Inställningar' }).click();
  await page.getByRole('button', { name: 'Logga ut' }).click();
  await signIn(page, 'knee', server.password);
  await expect(page.getByText('Hej, Bengt')).toBeVisible();

  await leaveAndReturn(other);
  await expect(other.getByText('Du har loggats ut')).toBeVisible();
  await expect(other.getByText('Hej, Karin')).toHaveCount(0);
  await other.getByTestId('alertButton-0').click();
  await expect(other.getByText('Hej, Bengt')).toBeVisible();
});

for (const [what, script] of [
  ['blocks its storage', `Object.defineProperty(window, 'localStorage', { get() { throw new DOMException('blocked', 'SecurityError') } })`],
  ['has filled its storage', `Storage.prototype.setItem = () => { throw new DOMException('full', 'QuotaExceededError') }`],
] as const) {
  test(`a browser that ${what} lets the patient in all the same`, async ({ page, server }) => {
    await page.addInitScript(script);
    await page.goto('/');
    await signIn(page, 'intro', server.password);
    await expect(page.getByText('Hej, Karin')).toBeVisible();
  });
}

test('a restart without a connection waits for one', async ({ openAs, server }) => {
  const page = await openAs('intro');
  await expect(page.getByText('Hej, Karin')).toBeVisible();
  await server.steer('POST', 'patients/112/revoke_tokens');
  await leaveAndReturn(page);
  const ok = page.getByTestId('alertButton-0');
  await expect(ok).toBeVisible();
  await page.context().setOffline(true);
  await ok.click();
  await page.waitForTimeout(500); // by now the browser would show its own error page
  await page.context().setOffline(false);
  await expect(page.getByRole('button', { name: 'Skapa konto' })).toBeVisible();
});
