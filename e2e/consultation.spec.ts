import type { Page } from '@playwright/test';

import {
  closeSummary,
  expect,
  leaveAndReturn,
  passTime,
  press,
  pressAgain,
  tapMessage,
  test,
  tracesOf,
  typeCard,
  type Server,
} from './app';

const sheetOf = (page: Page) => page.getByRole('dialog', { name: 'Betalning' });
const thanks = (page: Page) => expect(sheetOf(page).getByText('Betalningen är klar')).toBeVisible({ timeout: 15_000 });
const bankStep = (page: Page) => page.getByTestId('bankWindow');

async function openOffer(page: Page) {
  await page.getByRole('tab', { name: /Meddelanden/ }).click();
  await press(page, 'Boka vårdsamtal');
}

async function pay(page: Page, card?: string) {
  await typeCard(page, card);
  await press(page, /^Bekräfta/);
}

/** The patient leaves the bank's question open, so that the payment may still be approved elsewhere. */
async function payButCloseBank(page: Page) {
  await pay(page, '4000002760003184');
  await page.getByTestId('bankClose').click();
  await press(page, 'OK');
}

/** What the card provider's own records say of every payment that this browser was ever given. */
function watchPayments(page: Page, server: Server) {
  const secrets = new Set<string>();
  page.context().on('response', async response => {
    if (!response.url().endsWith('/stripe/payment_intents') || response.request().method() !== 'POST') return;
    const { client_secret } = (await response.json()) as { client_secret?: string };
    if (client_secret) secrets.add(client_secret);
  });
  return {
    async taken() {
      const answers = await Promise.all([...secrets].map(secret => fetch(`${server.url}/card/payment_intents/${secret}`)));
      const records = (await Promise.all(answers.map(answer => answer.json()))) as { paymentIntent: { status: string } }[];
      return records.filter(({ paymentIntent }) => paymentIntent.status === 'succeeded').length;
    },
    /** The patient says yes wherever a bank still asks, as in the bank's own app. */
    acceptAll: () =>
      Promise.all(
        [...secrets].map(secret =>
          fetch(`${server.url}/card/bank_page/${secret}`, { method: 'POST', body: JSON.stringify({ accept: true }) }),
        ),
      ),
  };
}

test('a consultation from the chat is paid once, whatever is pressed meanwhile', async ({ openAs, page, server }) => {
  await server.rule({ method: 'GET', path: '/web/stripe/prices', status: 500, times: 4 });
  await server.rule({ method: 'POST', path: '/card/confirm_payment', delay_ms: 2000 });
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 1000 });
  await page.clock.install();
  await openAs('explore');
  await page.getByRole('tab', { name: /Meddelanden/ }).click();
  await page.getByRole('button', { name: 'Boka vårdsamtal' }).click();
  const sheet = page.getByRole('dialog', { name: 'Betalning' });
  const again = sheet.getByRole('button', { name: 'Försök igen' });
  await passTime(page, again); // a price list that fails is asked for four times
  await again.click();
  await expect(sheet.getByText('395 kr')).toBeVisible();

  await typeCard(page);
  const code = sheet.getByLabel('Säkerhetskod');
  const confirm = sheet.getByRole('button', { name: /^Bekräfta/ });
  await confirm.click();
  await confirm.dispatchEvent('click');
  await code.press('Backspace');
  await expect(code).toHaveValue('123');
  await page.goBack();
  await sheet.getByRole('button', { name: 'Stäng' }).click();
  await page.keyboard.press('Escape');

  await thanks(page);
  await passTime(page, page.getByText('Chatten är öppen', { exact: true })); // once the service has heard of it
  await expect(sheet).toBeHidden();
  expect(await server.received('POST', '/web/stripe/payment_intents')).toHaveLength(1);

  expect(await tracesOf(page, server)).not.toMatch(/4242 ?4242/);
});

test('the way back through the sheet leads to the other offer, then to the chat', async ({ openAs }) => {
  const page = await openAs('selfcare');
  await closeSummary(page);
  await page.getByRole('tab', { name: /Meddelanden/ }).click();
  await page.getByRole('button', { name: 'Boka vårdsamtal' }).click();
  const guidedCare = page.getByRole('radio', { name: /Vägledd vård/ });
  await guidedCare.click();
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await expect(page.getByRole('radio', { name: /Per år/ })).toBeChecked();
  await page.getByRole('button', { name: 'Tillbaka' }).click();
  await expect(guidedCare).toBeChecked();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await pressAgain(page.getByRole('button', { name: 'Boka vårdsamtal' }));
  await expect(guidedCare).toBeVisible();
});

test('whoever closes the bank’s page and confirms again pays once, whatever the bank still asks', async ({ openAs, server }) => {
  test.slow(); // the bank is asked every second
  const page = await openAs('explore');
  const payments = watchPayments(page, server);
  await openOffer(page);
  await payButCloseBank(page);
  await press(page, /^Bekräfta/);
  await expect(bankStep(page)).toBeVisible();
  await page.reload(); // as when the phone ends the app during the bank's step

  await openOffer(page);
  await pay(page);
  await thanks(page);
  await payments.acceptAll();
  expect(await payments.taken()).toBe(1);
});

test('a payment approved at the bank after its page was closed is not made again', async ({ openAs, server }) => {
  test.slow(); // the bank is asked every second
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 600_000 });
  const page = await openAs('explore');
  const payments = watchPayments(page, server);
  await openOffer(page);
  await payButCloseBank(page);
  await payments.acceptAll();
  await press(page, /^Bekräfta/);
  await thanks(page);
  await expect(bankStep(page)).toBeHidden();
  await payments.acceptAll();
  expect(await payments.taken()).toBe(1);
});

test('the chat opens by itself once a payment that was given up here is approved in the bank’s own app', async ({ openAs, server }) => {
  test.slow(); // the service hears of the payment after five seconds, and is asked a little later
  const page = await openAs('explore');
  const payments = watchPayments(page, server);
  await openOffer(page);
  await payButCloseBank(page);
  await press(page, 'Stäng');
  await payments.acceptAll();
  await expect(page.getByText('Chatten är öppen', { exact: true })).toBeVisible({ timeout: 15_000 });
  await expect(page.getByRole('button', { name: 'Boka vårdsamtal' })).toBeHidden();
});

test('a consultation whose answer is lost is paid once, awaited for as long as it takes, and the next one is paid anew', async ({
  openAs,
  server,
}) => {
  test.slow(); // what became of the payment is asked for three times
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 600_000 });
  await server.steer('POST', 'rules', { method: 'POST', path: '/card/confirm_payment', after: true, disconnect: true, times: 0 });
  await server.rule({ method: 'GET', path: '/card/payment_intents/*', disconnect: true, times: 0 });
  const page = await openAs('explore');
  const payments = watchPayments(page, server);
  await openOffer(page);
  await pay(page);
  await press(page, 'OK');
  await page.reload();

  await openOffer(page);
  await pay(page);
  await press(page, 'OK'); // still nobody can tell
  await server.steer('DELETE', 'rules');
  await press(page, /^Bekräfta/);
  await thanks(page);
  expect(await payments.taken()).toBe(1);

  const opensSoon = page.getByText('Chatten öppnas snart');
  await expect(opensSoon).toBeVisible();
  await expect(sheetOf(page)).toBeHidden();
  await expect(page.getByRole('button', { name: 'Boka vårdsamtal' })).toBeHidden();
  await page.reload();
  await page.getByTestId('ptOnDemandCard').getByText('Pågår').click();
  await expect(opensSoon).toBeVisible();

  await server.steer('PATCH', 'settings', { webhook_delay_ms: 0 });
  await expect(page.getByText('Chatten är öppen', { exact: true })).toBeVisible({ timeout: 30_000 });
  await expect(opensSoon).toBeHidden();

  await server.steer('PATCH', 'patients/119', { user: { patient_profile: { pt_on_demand_enabled: false, messages_disabled: true } } });
  await leaveAndReturn(page);
  await press(page, 'Boka vårdsamtal');
  await pay(page);
  await thanks(page);
  expect(await payments.taken()).toBe(2);
});

test('who has just paid for guided care is sold no consultation: the chat opens soon', async ({ openAs, server }) => {
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 600_000 });
  const page = await openAs('explore', '/#/app/guidedCare');
  await press(page, 'Fortsätt');
  await page.getByRole('radio', { name: /Per månad/ }).click();
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await typeCard(page);
  await press(page, 'Betala');
  await expect(page.getByText('Prenumerationen är igång')).toBeVisible();
  await page.goto('/#/app/messages');
  await expect(page.getByText('Chatten öppnas snart')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Boka vårdsamtal' })).toBeHidden();
});

test('who has just changed to guided care is sold no consultation either, and the chat opens by itself', async ({ openAs, page }) => {
  let isOpen = false;
  await page.route('**/api/me', async route => {
    const response = await route.fetch();
    const record = (await response.json()) as { data: { patient_profile: { messages_disabled: boolean } } };
    if (!isOpen) record.data.patient_profile.messages_disabled = true;
    await route.fulfill({ response, json: record });
  });
  await openAs('selfcare', '/#/app/guidedCare');
  await press(page, 'Fortsätt');
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await press(page, 'Betala');
  await expect(page.getByText('Prenumerationen är uppgraderad')).toBeVisible();
  await tapMessage(page);
  const opensSoon = page.getByText('Chatten öppnas snart');
  await expect(opensSoon).toBeVisible();
  isOpen = true;
  await expect(opensSoon).toBeHidden({ timeout: 20_000 });
  const offer = page.getByRole('button', { name: 'Boka vårdsamtal' });
  await expect(offer).toBeHidden();
  isOpen = false; // the treatment has ended since
  await leaveAndReturn(page);
  await expect(offer).toBeVisible();
});
