import type { Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, passTime, press, pressAgain, test, tracesOf, typeCard } from './app';

/** From an offer on Today to the payment by the month. */
async function goToCheckout(page: Page, offer = 'Du är redo för nästa steg') {
  await page.getByText(offer).click();
  await press(page, 'Fortsätt');
  await page.getByRole('radio', { name: /Per månad/ }).click();
  await press(page, 'Fortsätt');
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
  await goToCheckout(page);

  await press(page, 'Använd en kod');
  await page.getByLabel('Rabattkod').fill('ended');
  await press(page, 'Använd');
  await expect(page.getByText('Koden är tyvärr inte giltig')).toBeVisible();
  await page.getByLabel('Rabattkod').fill(' twenty ');
  await typeCard(page);
  await server.rule({ method: 'GET', path: '/web/stripe/promotion_codes/show', delay_ms: 1000 });
  await press(page, 'Använd');
  await press(page, 'Betala'); // takes nothing before the answer is there
  await expect(page.getByText('159.20 kr')).toBeVisible();
  await press(page, 'Betala');
  await page.goBack();
  await press(page, 'Stäng');
  await expect(page.getByRole('heading', { name: 'Välkommen till Premium' })).toBeVisible();

  const offer = page.getByRole('button', { name: /Du är redo för nästa steg/ });
  await expect(offer).toBeVisible();
  await expect(offer).not.toContainText('Klart');
  await expect(offer).toContainText('Klart', { timeout: 15_000 });

  expect(await server.bodies('POST', '/web/stripe/subscriptions')).toEqual([expect.objectContaining({ promotion_code: 'promo_twenty' })]);
  expect(await server.received('DELETE', '/web/stripe/subscriptions/*')).toEqual([]);
  expect(await tracesOf(page, server)).not.toMatch(/4242 ?4242/);
});

test('a plan is paid once, although Pay is pressed in two tabs at the same moment', async ({ openAs, server }) => {
  const page = await openAs('offer');
  await closeSummary(page);
  const tabs = [page, await page.context().newPage()];
  await tabs[1]?.goto(page.url());
  for (const tab of tabs) {
    await goToCheckout(tab);
    await typeCard(tab);
  }
  await server.steer('POST', 'rules', { method: 'POST', path: '/web/stripe/subscriptions', delay_ms: 1000, times: 0 });
  await server.steer('POST', 'rules', { method: 'POST', path: '/card/confirm_payment', delay_ms: 2000, times: 0 });
  await Promise.all(tabs.map(tab => press(tab, 'Betala')));
  for (const tab of tabs) await expect(tab.getByRole('heading', { name: 'Välkommen till Premium' })).toBeVisible({ timeout: 10_000 });
  expect(await server.received('POST', '/web/stripe/subscriptions')).toHaveLength(1);
});

test('a change of plan tells what it costs or that this is unknown, and is made only once when the bank refuses at first', async ({
  openAs,
  page,
  server,
}) => {
  await page.clock.install();
  await openAs('selfcare');
  await closeSummary(page);
  await press(page, 'Uppgradera');
  await press(page, 'Fortsätt');

  const toPay = page.getByTestId('amountToPay');
  const payButton = page.getByRole('button', { name: 'Betala' });
  const goOn = () => pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  /** In öre. What is left of the running plan is worth a little less with every second. */
  const amount = async () => Number((await toPay.textContent())?.replace(/\D/g, ''));
  /** Nobody pays while one of the look-ups behind the amount fails. Gives the amount that comes once it works again. */
  async function withoutAmount(lookUp: string, open: () => Promise<unknown>) {
    await server.rule({ method: 'GET', path: `/web/stripe/${lookUp}`, status: 500, times: 0 });
    await open();
    await passTime(page, page.getByTestId('tryAgain')); // each look-up is tried for seven seconds before it has failed
    await expect(toPay).toBeHidden();
    await expect(payButton).toBeDisabled();
    await server.steer('DELETE', 'rules');
    await page.getByTestId('tryAgain').click();
    await expect(toPay).toBeVisible();
    await expect(payButton).toBeEnabled();
    return amount();
  }
  const reopen = async () => {
    await page.goBack();
    await goOn();
  };

  const price = await withoutAmount('invoice', goOn);
  expect(price).toBeGreaterThan(0);
  await press(page, 'Byt kort');
  await typeCard(page, '4000002760003184');
  await press(page, 'Spara');
  await expect(page.getByText('Ditt betalkort är uppdaterat')).toBeVisible();
  await expect(page.getByText('**** 3184')).toBeVisible();
  expect(Math.abs((await withoutAmount('invoice', reopen)) - price)).toBeLessThan(100);

  await press(page, 'Betala');
  await expect(page.getByTestId('bankWindow')).toBeVisible();
  const known = page.waitForResponse(/stripe\/subscriptions/);
  await leaveAndReturn(page); // from the bank's app: the plan is owed for meanwhile
  await known;
  const refuse = async () => {
    await expect(page.getByText('Betalning', { exact: true })).toBeVisible();
    await answerBank(page, 'Refuse');
    await press(page, 'OK');
  };
  const owed = await withoutAmount('invoices', refuse);
  expect(Math.abs(owed - price)).toBeLessThan(100);
  expect(await withoutAmount('subscriptions', reopen)).toBe(owed);
  await press(page, 'Betala');
  await answerBank(page, 'Accept');
  await expect(toPay).toBeHidden();

  expect(await server.received('PUT', '/web/stripe/change_subscription')).toHaveLength(1);
  expect(await tracesOf(page, server)).not.toMatch(/4000 ?0027/);
});

const firstPlan = { patient: 'offer', offer: 'Du är redo för nästa steg', method: 'POST', path: '/web/stripe/subscriptions' };
const otherPlan = { patient: 'selfcare', offer: 'Uppgradera', method: 'PUT', path: '/web/stripe/change_subscription' };

for (const { refused, patient, offer, method, path } of [
  { refused: 'a first plan', ...firstPlan },
  { refused: 'a change of plan', ...otherPlan },
  { refused: 'the price of a change', ...otherPlan },
]) {
  test(`a code that ran out, so that ${refused} is refused, is dropped: the full price shows, and only another Pay buys`, async ({
    openAs,
    server,
  }) => {
    const page = await openAs(patient);
    await closeSummary(page);
    await goToCheckout(page, offer);
    const toPay = page.getByTestId('amountToPay');
    const [crowns = ''] = /\d+/.exec((await toPay.textContent()) ?? '') ?? [];
    if (patient === 'offer') await typeCard(page);
    await press(page, 'Använd en kod');
    await page.getByLabel('Rabattkod').fill('twenty');

    const isPriceRefused = refused === 'the price of a change';
    if (isPriceRefused) await server.rule({ method: 'GET', path: '/web/stripe/invoice', status: 400 });
    else await server.rule({ method, path, status: 422 });
    await press(page, 'Använd');
    if (!isPriceRefused) {
      await expect(toPay).not.toContainText(crowns);
      await press(page, 'Betala');
    }
    await expect(page.getByRole('dialog').getByText('Koden är tyvärr inte giltig')).toBeVisible();
    await press(page, 'OK');
    await expect(toPay).toContainText(crowns);
    const purchases = async () => (await server.received(method, path)).map(({ status, body }) => [status, Object(body).promotion_code]);
    const refusals = isPriceRefused ? [] : [[422, 'promo_twenty']];
    expect(await purchases()).toEqual(refusals);
    await press(page, 'Betala');
    await expect(toPay).toBeHidden();
    expect(await purchases()).toEqual([...refusals, [200, undefined]]);
  });
}

test('a code that was typed for monthly payment counts for a change to yearly payment, too: what is shown is taken', async ({ openAs }) => {
  const page = await openAs('selfcare');
  await closeSummary(page);
  await goToCheckout(page, 'Uppgradera');
  await press(page, 'Använd en kod');
  await page.getByLabel('Rabattkod').fill('twenty');
  await press(page, 'Använd');
  await expect(page.getByText('Kod: TWENTY')).toBeVisible();
  await page.goBack();
  await page.getByRole('radio', { name: /Per år/ }).click();
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await expect(page.getByTestId('amountToPay')).toHaveText(/^2[.]739,\d\d kr$/); // 3,590 less a fifth, and what is left of the month
  await expect(page.getByText('Kod: TWENTY')).toBeVisible(); // or nobody would know why
  const change = page.waitForResponse(/change_subscription/);
  await press(page, 'Betala');
  const { latest_invoice } = (await (await change).json()) as { latest_invoice: { total: number } };
  expect(String(latest_invoice.total)).toMatch(/^2739\d\d$/);
});

test('a change of plan is made and paid once, although both answers are lost', async ({ openAs, server }) => {
  test.slow(); // browsers repeat by themselves what was cut off
  const change = { method: 'PUT', path: '/web/stripe/change_subscription' };
  await server.steer('POST', 'rules', { ...change, after: true, disconnect: true, times: 0 });
  const page = await openAs('selfcare');
  await closeSummary(page);
  await goToCheckout(page, 'Uppgradera');
  await press(page, 'Använd en kod');
  await page.getByLabel('Rabattkod').fill('twenty');
  await press(page, 'Använd');
  await expect(page.getByText('Kod: TWENTY')).toBeVisible();
  await expect(page.getByTestId('amountToPay')).toBeVisible();
  await server.rule({ method: 'GET', path: '/web/stripe/invoice', status: 400, times: 0 }); // the code is good for one purchase
  await press(page, 'Betala');
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: 'Obetald faktura' })).toBeVisible();
  const sent = await server.received(change.method, change.path);
  await server.rule({ method: 'POST', path: '/card/confirm_payment', after: true, disconnect: true, times: 0 });
  await server.rule({ method: 'GET', path: '/card/payment_intents/*', status: 500, times: 0 });
  await press(page, 'Betala');
  await press(page, 'OK');
  await expect(page.getByText('0.00 kr')).toBeVisible();
  const paid = await server.received('POST', '/card/confirm_payment');
  await press(page, 'Betala');
  await expect(page.getByText('Prenumerationen är uppgraderad')).toBeVisible();
  expect(await server.received(change.method, change.path)).toHaveLength(sent.length);
  expect(await server.received('POST', '/card/confirm_payment')).toHaveLength(paid.length);
});

test('right after a purchase, the price of another plan is correct, although the service has not heard of the payment yet', async ({
  openAs,
  server,
}) => {
  await server.steer('PATCH', 'settings', { webhook_delay_ms: 600_000 });
  const page = await openAs('offer');
  const toPay = page.getByTestId('amountToPay');
  await closeSummary(page);
  await goToCheckout(page);
  await typeCard(page);
  await press(page, 'Betala');
  await expect(page.getByRole('heading', { name: 'Välkommen till Premium' })).toBeVisible();

  await page.goto('about:blank'); // a link from a mail
  await server.rule({ method: 'GET', path: '/web/stripe/subscriptions', status: 500, times: 0 });
  await page.goto('/#/app/guidedCare');
  await press(page, 'Fortsätt');
  await page.getByRole('radio', { name: /Per månad/ }).click();
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await expect(page.getByTestId('tryAgain')).toBeVisible(); // nobody can tell what is paid already
  await expect(toPay).toBeHidden();
  await expect(page.getByRole('button', { name: 'Betala' })).toBeDisabled();
  await server.steer('DELETE', 'rules');
  await page.getByTestId('tryAgain').click();
  await expect(toPay).toHaveText(/^200[.]0\d kr$/); // 399 less the 199 that are paid
  await expect(page.getByText('Kontrollera att dina kortuppgifter stämmer.')).toBeVisible(); // no card is left to type
  await press(page, 'Använd en kod');
  await page.getByLabel('Rabattkod').fill('twenty');
  await press(page, 'Använd');
  await expect(toPay).toHaveText(/^120[.]2\d kr$/);

  const taken = page.waitForResponse(/change_subscription/);
  await server.rule({ method: 'GET', path: '/web/stripe/invoice', status: 400, times: 0 }); // the code was good for one purchase
  await press(page, 'Betala');
  const { latest_invoice } = (await (await taken).json()) as { latest_invoice: { total: number } };
  expect(String(latest_invoice.total)).toMatch(/^1202\d$/);
  await expect(page.getByText('Prenumerationen är igång')).toBeVisible();
  await expect(page.getByText('Prenumerationen är igång')).toBeHidden({ timeout: 10_000 });
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('who has no treatment, but a plan that runs, pays the difference for another one, and gets it', async ({ openAs, server }) => {
  await server.steer('PATCH', 'patients/122', { user: { state: 'explore', patient_profile: { in_self_care: false } } });
  const page = await openAs('selfcare', '/#/app/guidedCare');
  await press(page, 'Fortsätt');
  await page.getByRole('radio', { name: /Per månad/ }).click();
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await expect(page.getByTestId('amountToPay')).toHaveText(/^133[.]\d\d kr$/); // two thirds of the month are left
  await press(page, 'Betala');
  await expect(page.getByText('Prenumerationen är igång')).toBeVisible();
  expect(await server.received('PUT', '/web/stripe/change_subscription')).toHaveLength(1);
});
