import type { Page } from '@playwright/test';

import { closeSummary, expect, test } from './app';

async function pull(page: Page, distance: number) {
  const grip = await page.getByTestId('sheetBar').boundingBox();
  if (!grip) throw new Error('there is no sheet');
  const x = grip.x + grip.width / 2;
  const y = grip.y + grip.height / 2;
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + distance, { steps: 25 });
  await page.waitForTimeout(100); // rests, so that only the distance counts
  await page.mouse.move(x, y + 1 + distance);
  await page.mouse.up();
}

test('a sheet closes by a pull, a touch beside it, Escape and back, and stays after a short pull', async ({ openAs }) => {
  const page = await openAs('custom');
  const sheet = page.getByRole('dialog');
  const ways = [() => pull(page, 150), () => page.mouse.click(100, 100), () => page.keyboard.press('Escape'), () => page.goBack()];
  for (const close of ways) {
    await page.getByText('Behandlingsalternativ').click();
    await expect(sheet).toBeVisible();
    await page.waitForTimeout(300); // until it has risen
    await pull(page, 30);
    await expect(sheet).toBeVisible();
    await close();
    await expect(sheet).toBeHidden();
  }
});

test('a sheet with more to show is pulled up, down again, and closed', async ({ openAs }) => {
  const page = await openAs('group');
  await closeSummary(page);
  await page.getByRole('tab', { name: /Grupper/ }).click();
  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('button', { name: 'Hur går det för gruppen?' }).click();
  const sheet = page.getByRole('dialog');
  const height = async () => (await sheet.boundingBox())?.height;
  await expect.poll(height).toBe(422);
  await page.waitForTimeout(300); // until it has risen
  await pull(page, -150);
  await expect.poll(height).toBeGreaterThan(750);
  await page.waitForTimeout(300); // until it has grown
  await pull(page, 150);
  await expect.poll(height).toBe(422);
  await page.waitForTimeout(300);
  await pull(page, 150);
  await expect(sheet).toBeHidden();
});
