import { closeSummary, expect, pressAgain, test, tracesOf } from './app';

test('a consultation from the chat is paid once, whatever is pressed meanwhile', async ({ openAs, server }) => {
  test.slow(); // a price list that fails is asked for four times
  await server.rule({ method: 'GET', path: '/web/stripe/prices', status: 500, times: 4 });
  await server.rule({ method: 'POST', path: '/card/confirm_payment', delay_ms: 2000 });
  const page = await openAs('explore');
  await page.getByRole('tab', { name: /Meddelanden/ }).click();
  await page.getByRole('button', { name: 'Boka vårdsamtal' }).click();
  const sheet = page.getByRole('dialog', { name: 'Betalning' });
  await sheet.getByRole('button', { name: 'Försök igen' }).click({ timeout: 20_000 });
  await expect(sheet.getByText('395 kr')).toBeVisible();

  await sheet.getByLabel('Kortnummer').fill('4242424242424242');
  await sheet.getByLabel(/giltig/i).fill('1230');
  await sheet.getByLabel('Säkerhetskod').fill('123');
  const confirm = sheet.getByRole('button', { name: /^Bekräfta/ });
  await confirm.click();
  await confirm.dispatchEvent('click');
  await page.goBack();
  await sheet.getByRole('button', { name: 'Stäng' }).click();
  await page.keyboard.press('Escape');

  await expect(sheet.getByText('Betalningen är klar')).toBeVisible({ timeout: 15_000 }); // once the service has heard of it
  await expect(page.getByText('Chatten är öppen', { exact: true })).toBeVisible();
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
