import type { Page } from '@playwright/test';

import { expect, pressAgain, test } from './app';

test.use({ settings: { DEBUG_INFO: 'true' } });

/** Opens each story of the list that stands, and tells what went wrong with it. */
async function troubles(page: Page) {
  const found: string[] = [];
  let story = '';
  page.on('console', message => {
    if (message.text().startsWith('story: ')) story = message.text();
    if (message.type() === 'error') found.push(`${story}: ${message.text()}`);
  });
  page.on('pageerror', error => found.push(`${story}: ${error.message}`));

  await expect(page.getByTestId('catalogue').getByRole('button').first()).toBeVisible();
  const count = await page.evaluate(async () => {
    const buttons = () => [...document.querySelectorAll<HTMLElement>('[data-testid=catalogue] button')];
    const names = buttons().map(button => button.textContent);
    for (const [index, name] of names.entries()) {
      console.info(`story: ${name}`);
      buttons()[index]?.click();
      await new Promise(done => setTimeout(done, 200)); // for what it fetches and draws later
      const back = [...document.querySelectorAll<HTMLElement>('button')].find(button => button.textContent === 'Stories');
      if (!back) throw new Error(`${name} has taken the catalogue away`);
      back.click();
      await new Promise(done => setTimeout(done, 50));
    }
    return names.length;
  });
  expect(count).toBeGreaterThan(50);
  return found;
}

test('every story opens in the developers’ pages', async ({ page }) => {
  test.slow();
  await page.goto('/');
  for (const name of ['Debug', 'Catalogue']) await page.getByRole('button', { name, exact: true }).click();
  expect(await troubles(page)).toEqual([]);
});

test('stories of a group show a rating given and a bar that moves with each press', async ({ page }) => {
  await page.goto('/');
  for (const name of ['Debug', 'Catalogue', 'post group rate with rating']) await page.getByRole('button', { name, exact: true }).click();
  await expect(page.getByRole('button', { name: 'Fortsätt' })).toBeVisible();
  for (const name of ['Stories', 'group goal']) await page.getByRole('button', { name, exact: true }).click();
  await page.getByText('20/420', { exact: true }).click();
  await pressAgain(page.getByText('200/420'));
  await expect(page.getByText('20/420', { exact: true })).toBeVisible();
});

test('every story opens in the build that is the catalogue alone', async ({ page }) => {
  test.slow();
  // That build differs in its name.
  await page.route(/\/index-.*\.js$/, async route => {
    const answer = await route.fetch();
    const code = await answer.text();
    await route.fulfill({ response: answer, body: code.replace(/(\\?"name\\?":\\?")Korvana(\\?")/, '$1Korvana Catalogue$2') });
  });
  await page.goto('/');
  expect(await troubles(page)).toEqual([]);
  await expect(page.getByRole('button', { name: 'Debug' })).toHaveCount(0);
});
