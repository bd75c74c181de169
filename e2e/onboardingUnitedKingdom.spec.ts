import { expect, pressAgain, test } from './app';

test.use({ market: 'UK' });

test('an invited patient names who pays and their doctor, whatever the server and the keyboard do', async ({ openAs, server }) => {
  await server.rule({ method: 'GET', path: '/web/payers', status: 500 });
  const page = await openAs('uk-new');
  await expect(page.getByRole('heading')).toHaveCount(1); // an empty header has none
  await expect(page.getByRole('button', { name: 'Yes' })).not.toHaveAttribute('aria-checked');
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.getByTestId('invitationCodeInput').fill('73945');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('dialog', { name: 'That code didn’t work' }).getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('invitationCodeInput').fill('7394');
  await pressAgain(page.getByRole('button', { name: 'Next' }));

  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: 'NHS Wendrel' }).click();
  const next = page.getByTestId('nhsScreen').getByRole('button', { name: 'Next' });
  await page.getByTestId('gpPracticesDetailsInput').fill(' Harbour Practice\nSW1 2AB');
  for (const wrong of ['043 476 591', '1234567abc']) {
    await page.getByTestId('nhsInput').fill(wrong);
    await expect(next).toBeDisabled();
  }
  await page.getByTestId('nhsInput').fill('043 476-5919');
  await page.getByRole('button', { name: 'Back' }).last().click(); // a slip of the finger costs nothing
  await pressAgain(page.getByRole('button', { name: 'NHS Wendrel' }));
  await next.click();

  await expect(page.getByRole('heading', { name: 'Welcome to Korvana, Amelia' })).toBeVisible();
  const saved = await server.received('PUT', '/web/patient_onboarding');
  expect(saved.at(-1)?.body).toMatchObject({ nhs_number: '0434765919', clinician_info: ' Harbour Practice\nSW1 2AB' });
  await page.goBack();
  await expect(page.getByTestId('nhsScreen')).toHaveCount(0);
});
