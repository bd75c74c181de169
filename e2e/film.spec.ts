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

  await page.setViewportSize({ width: 844, height: 390 });
  await page.getByRole('button', { name: 'Lämna helskärm' }).click();
  await expect(goOn).toBeVisible();
});

test('a film that is dragged to its end has ended', async ({ openAs }) => {
  const page = await openAs('today');
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 48 } });
  await page.setViewportSize({ width: 390, height: 600 }); // too low for the whole page
  await closeSummary(page);
  await page.getByRole('button', { name: /^Övning ?Stå på ett ben/ }).click();
  await play(page).click();
  const film = page.locator('video');
  await film.evaluate((element: HTMLVideoElement) => void (element.playbackRate = 0.1)); // or it would be over first
  /** The controls may be gone again before a busy machine has pressed one. */
  const use = (control: string) =>
    expect(async () => {
      await page.getByTestId('videoControlsToggle').click({ position: { x: 20, y: 20 } });
      await page.getByRole('button', { name: control }).click({ timeout: 1500 });
    }).toPass();
  await use('Stäng av ljudet');
  await expect(page.getByRole('button', { name: 'Pausa' })).toBeHidden(); // a finger leaves them, and they go
  await use('Pausa'); // the controls stay

  const place = (await film.boundingBox())!;
  const bar = (await page.getByTestId('videoProgressBar').boundingBox())!;
  expect(bar.y).toBeGreaterThan(place.y + place.height - 40); // an upright film lies clear of the screen's edges
  const drag = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await drag('touchStart', { x: bar.x + 20, y: bar.y + 10 });
  for (const up of [20, 40, 60]) await drag('touchMove', { x: bar.x + 20, y: bar.y + 10 - up });
  await drag('touchMove', { x: bar.x + bar.width + 20, y: bar.y - 60 });
  await expect(page.getByText('-00:00')).toBeVisible(); // a finger at the end may still go back
  expect(await film.boundingBox()).toEqual(place); // and one that drifts off the bar does not scroll the page
  await drag('touchEnd');

  await expect(play(page)).toBeVisible();
  await expect
    .poll(() => film.evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, currentTime })))
    .toEqual({ paused: true, currentTime: 0 });
});

test('a film that could not be fetched can be tried again, as often as it takes, and one that the device has paused plays on', async ({
  openAs,
  page,
}) => {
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
  const film = page.locator('video');
  await expect.poll(() => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime)).toBeGreaterThan(0);

  await film.evaluate((element: HTMLVideoElement) => element.pause()); // as for a headset that is pulled out
  await page.getByRole('button', { name: 'Spela upp' }).click();
  await expect(film).toHaveJSProperty('paused', false);
});
