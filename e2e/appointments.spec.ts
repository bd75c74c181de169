import type { Page } from '@playwright/test';

import { closeSummary, expect, test } from './app';

/** On the topmost screen. */
const time = (page: Page) => page.getByText('10:00-10:30').last();

async function openBookingPage(page: Page) {
  await closeSummary(page);
  await page.getByTestId('appointmentCard').click();
  await page.getByRole('button', { name: 'Ändra eller avboka' }).click();
  return page.getByTestId('webViewScreen').frameLocator('iframe');
}
const cookies = (page: Page) => page.evaluate(() => document.cookie);

test('an appointment that the patient moves shows its new time, on Today too though the list cannot be fetched', async ({
  openAs,
  server,
}) => {
  const page = await openAs('booking');
  const booking = await openBookingPage(page);
  const before = (await time(page).textContent()) ?? '';
  await server.rule({ path: '/web/patients/*/appointments/current', status: 500, times: 0 });
  await booking.getByRole('button', { name: 'Move' }).click();
  await expect(booking.getByText('Done.')).toBeVisible();
  expect(await cookies(page)).toContain('rkv_auth_id_token');
  await page.getByTestId('closeButton').click();

  await expect(time(page)).not.toHaveText(before);
  expect(await server.received('GET', '/api/patients/*/appointments/*')).toHaveLength(1);
  expect(await cookies(page)).not.toContain('rkv_auth');

  const moved = (await time(page).textContent()) ?? '';
  await page.goBack();
  await expect(page.getByTestId('appointmentCard')).toContainText(moved);
});

test('a reload of the app takes back the sign-in that the booking page was given', async ({ openAs }) => {
  const page = await openAs('booking');
  await (await openBookingPage(page)).getByRole('button', { name: 'Move' }).waitFor();
  expect(await cookies(page)).toContain('rkv_auth_id_token');
  await page.reload();
  await expect(page.getByTestId('appointmentCard')).toBeVisible();
  expect(await cookies(page)).not.toContain('rkv_auth');
});

test('a cancellation can be read before it leads back to Today, where it holds though the list cannot be fetched', async ({
  openAs,
  server,
}) => {
  const page = await openAs('booking');
  const booking = await openBookingPage(page);
  const listed = page.waitForResponse('**/appointments/current');
  await booking.getByRole('button', { name: 'Move' }).click(); // the patient thinks better of it afterwards
  await listed;
  await server.rule({ path: '/web/patients/*/appointments/current', status: 500, times: 0 });
  const cancelled = page.waitForResponse('**/booking/*');
  await booking.getByRole('button', { name: 'Cancel' }).click();
  expect((await cancelled).status()).toBe(200);
  await expect(booking.getByText('Done.')).toBeVisible();
  await page.getByTestId('closeButton').click();

  await expect(page.getByText('Inga bokade möten')).toBeVisible();
  await expect(page.getByTestId('appointmentCard')).toHaveCount(0);
  await expect(page.getByRole('tablist')).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Ändra eller avboka' })).toHaveCount(0);
});
