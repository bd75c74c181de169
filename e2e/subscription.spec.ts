import type { Page } from '@playwright/test';

import { closeSummary, expect, press, pressAgain, test, typeCard } from './app';

const settings = '/#/app/settings';
const subscription = '/web/stripe/subscriptions/*';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a cancellation that fails leaves the answers standing; the next one ends the plan, although an invoice is unpaid, and it can go on', async ({
  openAs,
  server,
}) => {
  await server.rule({ method: 'PUT', path: subscription, status: 500, times: 1, delay_ms: 1500 });
  const page = await openAs('unpaid', settings);
  await press(page, 'Prenumeration');
  await press(page, 'Avsluta prenumerationen');
  await press(page, 'Ja, avsluta'); // half the price is offered to none who owes

  const expensive = page.getByRole('checkbox', { name: 'Det är för dyrt' });
  const other = page.getByRole('checkbox', { name: 'Något annat' });
  const text = page.getByPlaceholder('Skriv här');
  const end = button(page, 'Avsluta prenumerationen');
  await expect(end).toBeDisabled();
  await expensive.click();
  await text.fill('Jag flyttar');
  await other.click();
  await expect(text).toHaveValue('');
  await pressAgain(other);
  await end.click();
  await expensive.press('Space'); // what is being sent stays as it is, also for the keyboard
  await text.press('Backspace');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.locator(':focus', { has: text })).toBeVisible(); // the keyboard is back at the field
  await expect(expensive).toBeChecked();
  await expect(text).toHaveValue('Jag flyttar');

  await pressAgain(end);
  await expect(page.getByRole('heading', { name: 'Din prenumeration är avslutad' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText(/^Du har avslutat din prenumeration\. Du kan använda appen till den \d\d \S+, \d{4}/)).toBeVisible();
  await press(page, 'Starta prenumerationen');
  await server.steer('POST', 'rules', { method: 'PUT', path: subscription, after: true, status: 502 }); // the answer is lost
  await press(page, 'Starta igen');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(button(page, 'Avsluta prenumerationen')).toBeVisible();

  const changes = (await server.received('PUT', subscription)).map(({ body, status }) => [body, status]);
  expect(changes).toEqual([
    [expect.objectContaining({ cancel_at_period_end: true }), 500],
    [expect.objectContaining({ cancel_at_period_end: true }), 200],
    [expect.objectContaining({ cancel_at_period_end: false }), 502],
  ]);
});

test('half the price is offered once, and shown with the next payment', async ({ openAs }) => {
  const page = await openAs('selfcare', settings);
  await press(page, 'Prenumeration');
  await press(page, 'Avsluta prenumerationen');
  await press(page, 'Ja, avsluta');
  await press(page, 'Ja tack');
  await press(page, 'OK');
  await expect(page.getByText('50 % rabatt i 2 månader')).toBeVisible();
  await expect(page.getByText('99.50 kr', { exact: true })).toBeVisible();
  await press(page, 'Avsluta prenumerationen');
  await press(page, 'Ja, avsluta');
  await expect(page.getByRole('heading', { name: 'Snart klart' })).toBeVisible();
});

test("an invoice is paid with the saved card, or once the bank has the patient's consent", async ({ openAs, server }) => {
  const page = await openAs('verify', settings);
  await press(page, 'Prenumeration');
  const answerBank = (answer: 'Accept' | 'Refuse') =>
    page.getByTestId('bankWindow').frameLocator('iframe').getByRole('button', { name: answer }).click();
  await expect(page.getByText('199.00 kr')).toHaveCount(2); // on Today below, and here: one press takes it
  await press(page, 'Betala fakturan');
  await answerBank('Refuse');
  await press(page, 'OK');
  await pressAgain(button(page, 'Betala fakturan')); // a refused payment is tried with the saved card
  await expect(page.getByText('Månadsavgift')).toBeVisible();

  await server.steer('POST', 'patients/127/invoices', { payment_intent_status: 'requires_action' });
  await press(page, 'Byt betalkort');
  await typeCard(page, '5555555555554444');
  await press(page, 'Spara');
  await expect(page.getByText(/sparade kort som slutar på 4444/)).toBeVisible(); // the bank of the old card is asked no more
  await press(page, 'Betala fakturan');
  await expect(page.getByText('Månadsavgift')).toBeVisible();
});

test('who owes pays for the plan they have, whatever they chose, with another card if they like', async ({ openAs, page, server }) => {
  const unpaid = page.waitForResponse(/stripe\/subscriptions/).then(list => list.json() as unknown);
  await openAs('unpaid', '/#/app/guidedCare');
  await press(page, 'Fortsätt');
  await pressAgain(button(page, 'Fortsätt'));
  await expect(page.getByRole('heading', { name: 'Obetald faktura' })).toBeVisible();
  await expect(page.getByTestId('amountToPay')).toHaveText('199.00 kr');
  await expect(button(page, 'Använd en kod')).toBeHidden();

  await press(page, 'Byt kort');
  await typeCard(page, '4000000000000002');
  await press(page, 'Spara');
  await expect(page.getByText(/prova ett annat kort/)).toBeVisible();
  await press(page, 'OK');
  await typeCard(page, '5555555555554444');
  await press(page, 'Spara');
  await expect(page.getByText('**** 4444')).toBeVisible();
  const payment = page.waitForRequest(/confirm_payment/);
  await server.rule({ method: 'GET', path: '/web/stripe/subscriptions', answer: await unpaid, times: 0 }); // its list is late
  await press(page, 'Betala');
  const [, newCard] = await server.received('POST', '/web/stripe/payment_methods/attach');
  expect((await payment).postDataJSON()).toMatchObject({ payment_method: Object(newCard?.body).id });
  await expect(page.getByRole('heading', { name: 'Välkommen till Premium' })).toBeVisible();
  await server.steer('DELETE', 'rules');
  await closeSummary(page); // back on Today
  await expect(page.getByText(/Betalningen gick inte igenom/)).toBeHidden();
  expect(await server.received('POST', '/web/stripe/subscriptions')).toEqual([]);
  expect(await server.received('PUT', '/web/stripe/change_subscription')).toEqual([]);
});

test('a refused first payment can be made on its invoice, and is not asked for again once the plan was paid with another card', async ({
  openAs,
}) => {
  const page = await openAs('offer');
  await closeSummary(page);
  const pay = async (card: string) => {
    await page.getByText('Du är redo för nästa steg').click();
    await press(page, 'Fortsätt');
    await page.getByRole('radio', { name: /Per månad/ }).click();
    await press(page, 'Fortsätt');
    await typeCard(page, card);
    await press(page, 'Betala');
  };
  const openSubscription = async () => {
    await page.goto('about:blank'); // a link from a mail
    await page.goto(settings);
    await press(page, 'Prenumeration');
  };

  await pay('4000000000000002');
  await press(page, 'OK');
  await openSubscription();
  const invoice = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Se fakturan' }).click();
  await expect(await invoice).toHaveURL(/\/invoices\//);

  await page.goto('about:blank');
  await page.goto('/');
  await pay('4242424242424242');
  await expect(page.getByRole('heading', { name: 'Välkommen till Premium' })).toBeVisible();
  await openSubscription();
  await expect(page.getByText('Månadsavgift')).toBeVisible();
  await expect(button(page, 'Betala fakturan')).toBeHidden();
});

test('a receipt is saved as a file', async ({ openAs }) => {
  const page = await openAs('selfcare', settings);
  await press(page, 'Kvitton');
  await button(page, 'Visa kvitto').first().click();
  const download = page.waitForEvent('download');
  await page.frameLocator('iframe').getByRole('link', { name: 'Download the receipt' }).click();
  expect((await download).suggestedFilename()).toBe('receipt.pdf');
  await press(page, 'Stäng');
  await expect(button(page, 'Visa kvitto').first()).toBeVisible();
});
