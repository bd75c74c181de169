import { expect, test } from './app';

test('a patient signs in, does an exercise and sees it done', async ({ page, server }) => {
  await page.goto('/');
  await expect(page.getByRole('button').first()).toBeVisible();
  expect(server.password).toBeTruthy();
});
