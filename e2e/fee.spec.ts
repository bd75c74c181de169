import { closeSummary, expect, pressAgain, test, typeCard } from './app';

test('a card for the patient fee is saved without a payment, and answers the activity', async ({ openAs, server }) => {
  const page = await openAs('clinic');
  await closeSummary(page);
  await page.getByRole('button', { name: /^Patientavgift/ }).click();
  await page.getByRole('radio', { name: 'Nej' }).click();
  await expect(page.getByText('250 kr')).toBeVisible();
  await typeCard(page, '4000000000000002');
  const confirm = page.getByRole('button', { name: /^Bekräfta/ });
  await confirm.click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByLabel('Kortnummer').fill('5555555555554444');
  await server.rule({ path: '/web/patients/*/activities/current', status: 500, times: 0 });
  await pressAgain(confirm);

  await expect(page.getByText('Nu är det klart')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Patientavgift.*Klar/ })).toBeVisible();
  expect(await server.received('POST', '/web/stripe/payment_intents')).toEqual([]);

  await page.getByTestId('appointmentCard').click();
  await expect(page.getByText('**** 4444')).toBeVisible();
  const ok = page.getByRole('button', { name: 'OK', exact: true });
  const change = page.getByRole('button', { name: 'Ändra', exact: true });
  await change.click();
  await page.getByLabel('Kortnummer').fill('4242424242424242');
  await page.getByLabel(/giltig/i).fill('1230');
  await expect(ok).toBeDisabled(); // or the old card would stay without a word
  await page.getByRole('button', { name: 'Avbryt' }).click();
  await expect(page.getByText('**** 4444')).toBeVisible();
  await expect(ok).toBeEnabled();

  await pressAgain(change);
  await typeCard(page);
  await ok.click();
  await page.getByTestId('appointmentCard').click();
  await expect(page.getByText('**** 4242')).toBeVisible();
});

test('an exemption card that was refused at first pays for the appointment, and can be changed there', async ({ openAs, server }) => {
  const cards = '/web/patients/*/exemption_cards';
  await server.rule({ method: 'POST', path: cards, status: 422, times: 1 });
  const page = await openAs('clinic');
  await closeSummary(page);
  await page.getByTestId('appointmentCard').click();
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toBeDisabled();
  await page.getByRole('button', { name: 'Lägg till betalsätt' }).click();
  await page.getByRole('radio', { name: 'Ja' }).click();

  const number = page.getByLabel('Frikortsnummer');
  const save = page.getByRole('button', { name: 'Spara' });
  await number.click();
  await page.getByRole('link', { name: /^Var hittar jag/ }).click({ delay: 100 }); // meanwhile the field says what it lacks
  await expect(page.getByTestId('webViewScreen')).toBeVisible();
  await page.goBack();
  await number.fill('1234');
  await page.getByRole('button', { name: /^Giltigt till/ }).click();
  await page.getByRole('button', { name: 'OK' }).last().click();
  await expect(page.getByText('Ett frikortsnummer har 5 till 10 siffror')).toBeVisible();
  await expect(save).toBeDisabled();
  await number.fill('12345');
  await save.click();
  await expect(page.getByText(/^Kontrollera frikortets nummer/)).toBeVisible();
  await expect(save).toBeDisabled();
  await page.goBack();
  await page.getByRole('radio', { name: 'Ja' }).click();
  await expect(number).toHaveValue('12345');
  await number.fill('1234567');
  await pressAgain(save);

  await expect(page.getByText('1234567')).toBeVisible();
  await expect(page.getByText('Frikort', { exact: true }).first()).toBeVisible();
  await page.getByRole('button', { name: 'Ändra', exact: true }).click();
  await expect(number).toHaveValue('1234567');
  await number.fill('7654321');
  await save.click();
  await expect(page.getByText('7654321')).toBeVisible();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByText(/^Hej/)).toBeVisible();
});

test('from the settings each card has its own form, which leads back there', async ({ openAs, server }) => {
  const page = await openAs('clinic', '/#/app/settings');
  await page.getByRole('button', { name: 'Betalning och frikort' }).click();
  await page.getByRole('button', { name: 'Lägg till kort' }).click();
  await typeCard(page);
  await page.getByRole('button', { name: /^Bekräfta/ }).click();
  await expect(page.getByText('**** 4242')).toBeVisible();

  await page.getByRole('button', { name: 'Lägg till frikort' }).click();
  await page.getByLabel('Frikortsnummer').fill('1234567');
  await page.getByRole('button', { name: /^Giltigt till/ }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  const cards = '/web/patients/*/exemption_cards';
  await server.rule({ method: 'POST', path: cards, times: 1, after: true, status: 502 });
  await page.getByRole('button', { name: 'Spara' }).click();
  await expect(page.getByText(/^Kontrollera frikortets nummer/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('1234567', { exact: true })).toBeVisible(); // the service has taken it, only its answer was lost

  await server.rule({ method: 'POST', path: cards, delay_ms: 2000 });
  const number = page.getByLabel('Frikortsnummer');
  await pressAgain(page.getByTestId('exemptionCardScreenEditCta'));
  await number.fill('7654321');
  await pressAgain(page.getByRole('button', { name: 'Spara' }));
  await page.goBack();
  await expect(number).toHaveValue('7654321'); // the page stays until the card is saved
  await expect(page.getByText('7654321', { exact: true })).toBeVisible();
});
