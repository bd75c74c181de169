import type { Page } from '@playwright/test';

import { closeSummary, expect, pressAgain, test } from './app';

const play = (page: Page) => page.getByRole('button', { name: 'Spela upp videon' });

test('a phone on its side shows the film alone, and upright the whole exercise again', async ({ openAs }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await page.getByRole('button', { name: /^Övning ?Stå på ett ben/ }).click();
  const goOn = page.getByRole('button', { name: 'Fortsätt' });
  await expect(goOn).toBeVisible();

  await page.setViewportSize({ width: 844, height: 390 });
  await expect(goOn).toBeHidden();
  expect(await play(page).boundingBox()).toEqual({ x: 0, y: 0, width: 844, height: 390 });

  await page.setViewportSize({ width: 390, height: 844 });
  await expect(goOn).toBeVisible();
});

test('a film that is dragged to its end has ended', async ({ openAs }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await page.getByRole('button', { name: /^Övning ?Stå på ett ben/ }).click();
  await play(page).click();
  const touch = () => page.getByTestId('videoControlsToggle').click({ position: { x: 20, y: 20 } });
  await touch();
  await page.getByRole('button', { name: 'Stäng av ljudet' }).click();
  await expect(page.getByRole('button', { name: 'Pausa' })).toBeHidden(); // a finger leaves them, and they go
  await touch();
  await page.getByRole('button', { name: 'Pausa' }).click(); // the controls stay

  const bar = (await page.getByTestId('videoProgressBar').boundingBox())!;
  await page.mouse.move(bar.x + 20, bar.y + 10);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width + 20, bar.y + 10, { steps: 3 });
  await expect(page.getByText('-00:00')).toBeVisible(); // a finger at the end may still go back
  await page.mouse.up();

  await expect(play(page)).toBeVisible();
  const film = page.locator('video');
  await expect
    .poll(() => film.evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, currentTime })))
    .toEqual({ paused: true, currentTime: 0 });
});

test('a film that could not be fetched can be tried again, as often as it takes', async ({ openAs, page }) => {
  await page.route('**/media/*.mp4', route => route.abort());
  await openAs('today');
  await closeSummary(page);
  await page.getByRole('button', { name: /^Övning ?Stå på ett ben/ }).click();
  for (let failure = 0; failure < 2; failure++) {
    const asked = page.waitForRequest('**/media/*.mp4');
    await pressAgain(play(page));
    await asked;
  }

  await page.unroute('**/media/*.mp4');
  await pressAgain(play(page));
  await expect(play(page)).toBeHidden();
  await expect.poll(() => page.locator('video').evaluate(({ currentTime }: HTMLVideoElement) => currentTime)).toBeGreaterThan(0);
});
