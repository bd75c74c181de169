import type { Page } from '@playwright/test';

import { closeSummary, expect, finger, press, test, typeCard } from './app';

const cases = [
  {
    first: 'Ja, avsluta',
    brought: 'Ja tack', // keeps the plan, at half the price
    method: 'PUT',
    path: '/web/stripe/subscriptions/*',
    patient: 'selfcare',
    address: '/#/app/settings',
    async open(page: Page) {
      await press(page, 'Prenumeration');
      await press(page, 'Avsluta prenumerationen');
    },
  },
  {
    first: 'OK', // the payment has failed
    brought: 'Bekräfta',
    method: 'POST',
    path: '/card/confirm_payment',
    patient: 'explore',
    address: '/#/app/messages',
    async open(page: Page) {
      await press(page, 'Boka vårdsamtal');
      await typeCard(page);
      await press(page, /^Bekräfta/);
    },
  },
];

for (const { first, brought, method, path, patient, address, open } of cases) {
  test(`a double tap on "${first}" does not press "${brought}", which comes there; a later tap does`, async ({ openAs, server }) => {
    await server.rule({ method: 'POST', path: '/web/stripe/payment_intents', status: 500, times: 1 });
    const page = await openAs(patient, address);
    await open(page);
    const tap = await finger(page.getByRole('button', { name: first }));
    await tap(0);
    await page.getByRole('button', { name: brought }).waitFor();
    await tap(0.3);
    await page.waitForTimeout(500);
    expect(await server.received(method, path)).toEqual([]);
    await tap(0.8);
    await expect.poll(() => server.received(method, path)).toHaveLength(1);
  });
}

const openers = {
  'the sheet': { patient: 'custom', address: '/', opener: 'text=Behandlingsalternativ', opened: 'role=dialog' },
  'the settings': { patient: 'explore', address: '/#/app/profile', opener: 'role=button[name="Inställningar"]', opened: 'text=Support' },
};

for (const [name, { patient, address, opener, opened }] of Object.entries(openers)) {
  test(`a double tap does not close ${name} that it opens; a later tap at the same place does`, async ({ openAs }) => {
    const page = await openAs(patient, address);
    const tap = await finger(page.locator(opener));
    const brought = page.locator(opened).first();
    await tap(0);
    await brought.waitFor();
    await tap(0.3);
    await page.waitForTimeout(500);
    await expect(brought).toBeVisible();
    await tap(0.8);
    await expect(brought).toBeHidden();
  });
}

test('a double tap on the last button of a sheet does not open the tab that lies below it', async ({ openAs }) => {
  const page = await openAs('custom');
  await page.getByText('Behandlingsalternativ').click();
  const tap = await finger(page.getByRole('button', { name: 'OK' }));
  await tap(0);
  await expect(page.getByRole('dialog')).toBeHidden();
  await tap(0.3);
  await page.waitForTimeout(500);
  await expect(page.getByRole('tab', { selected: true })).toHaveText('I dag');
});

test('two quick taps pause a film', async ({ openAs }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await press(page, /^Övning ?Stå på ett ben/);
  await press(page, 'Spela upp videon');
  const film = page.locator('video');
  await film.evaluate((element: HTMLVideoElement) => void (element.playbackRate = 0.1)); // or it would be over first
  const tap = await finger(page.getByTestId('videoControlsToggle'));
  await tap(0);
  await page.getByRole('button', { name: 'Pausa' }).waitFor();
  await tap(0.35);
  await expect.poll(() => film.evaluate((element: HTMLVideoElement) => element.paused)).toBe(true);
});
