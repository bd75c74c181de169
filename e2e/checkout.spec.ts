import type { Page } from '@playwright/test';

import { closeSummary, expect, press, pressAgain, test, tracesOf } from './app';

async function typeCard(page: Page, number: string) {
  await page.getByLabel('Kortnummer').fill(number);
  await page.getByLabel(/giltig/i).fill('1230');
  await page.getByLabel('Säkerhetskod').fill('123');
}

const answerBank = (page: Page, answer: 'Accept' | 'Refuse') =>
  page.getByTestId('bankWindow').frameLocator('iframe').getByRole('button', { name: answer }).click();

test('a plan whose payment was taken, but whose answer was lost, is paid once and begins', async ({ openAs, server }) => {
  test.slow(); // the service hears of the payment after eight seconds
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 8000 });
  await server.steer('POST', 'rules', { method: 'POST', path: '/card/confirm_payment', after: true, disconnect: true, times: 0 });
  await server.rule({ method: 'GET', path: '/card/payment_intents/*', delay_ms: 1000 });
  const page = await openAs('offer');
  await closeSummary(page);
  await page.getByText('Du är redo för nästa steg').click();
  await press(page, 'Fortsätt');
  await page.getByRole('radio', { name: /Per månad/ }).click();
  await press(page, 'Fortsätt');

  await press(page, 'Använd en kod');
  await page.getByLabel('Rabattkod').fill('ended');
  await press(page, 'Använd');
  await expect(page.getByText('Koden är tyvärr inte giltig')).toBeVisible();
  await page.getByLabel('Rabattkod').fill(' twenty ');
  await press(page, 'Använd');
  await expect(page.getByText('159.20 kr')).toBeVisible();
  await typeCard(page, '4242424242424242');
  await press(page, 'Betala');
  await page.goBack();
  await press(page, 'Stäng');
  await expect(page.getByRole('heading', { name: 'Välkommen till Premium' })).toBeVisible();

  const offer = page.getByRole('button', { name: /Du är redo för nästa steg/ });
  await expect(offer).toBeVisible();
  await expect(offer).not.toContainText('Klart');
  await expect(offer).toContainText('Klart', { timeout: 15_000 });

  const bought = await server.received('POST', '/web/stripe/subscriptions');
  expect(bought.map(({ body }) => body)).toEqual([expect.objectContaining({ promotion_code: 'promo_twenty' })]);
  expect(await server.received('DELETE', '/web/stripe/subscriptions/*')).toEqual([]);
  expect(await tracesOf(page, server)).not.toMatch(/4242 ?4242/);
});

test('a change of plan that the bank refused is paid later, and made only once', async ({ openAs, server }) => {
  test.slow(); // the bank is asked every second
  const page = await openAs('selfcare');
  await closeSummary(page);
  await press(page, 'Uppgradera');
  await press(page, 'Fortsätt');
  await press(page, 'Fortsätt');
  await press(page, 'Byt kort');
  await typeCard(page, '4000002760003184');
  await press(page, 'Spara');
  await expect(page.getByText('Ditt betalkort är uppdaterat')).toBeVisible();
  await expect(page.getByText('**** 3184')).toBeVisible();

  const toPay = page.getByTestId('amountToPay');
  /** In öre. What is left of the running plan is worth a little less with every second. */
  const amount = async () => Number((await toPay.textContent())?.replace(/\D/g, ''));
  const price = await amount();
  expect(price).toBeGreaterThan(0);
  await press(page, 'Betala');
  await answerBank(page, 'Refuse');
  await press(page, 'OK');
  await page.goBack();
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await expect.poll(async () => Math.abs((await amount()) - price)).toBeLessThan(10);
  await press(page, 'Betala');
  await answerBank(page, 'Accept');
  await expect(toPay).toBeHidden();

  expect(await server.received('PUT', '/web/stripe/change_subscription')).toHaveLength(1);
  expect(await tracesOf(page, server)).not.toMatch(/4000 ?0027/);
});

test('a change of plan whose answer was lost owes nothing more, and is made only once', async ({ openAs, server }) => {
  test.slow(); // browsers repeat by themselves what was cut off
  const change = { method: 'PUT', path: '/web/stripe/change_subscription' };
  await server.steer('POST', 'rules', { ...change, after: true, disconnect: true, times: 0 });
  const page = await openAs('selfcare');
  await closeSummary(page);
  await press(page, 'Uppgradera');
  await press(page, 'Fortsätt');
  await press(page, 'Fortsätt');
  await press(page, 'Betala');
  await press(page, 'OK');
  await expect(page.getByText(/^0[.]0\d kr$/)).toBeVisible();
  const sent = await server.received(change.method, change.path);
  await press(page, 'Betala');
  await expect(page.getByText('Prenumerationen är uppgraderad')).toBeVisible();
  expect(await server.received(change.method, change.path)).toHaveLength(sent.length);
});
