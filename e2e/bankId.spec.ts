import { expect, pressAgain, test } from './app';

test.use({ settings: { AUTHENTICATION_METHOD: 'bankid', AUTHENTICATION_BANKID_REDIRECT_URL: 'https://app.example.com/' } });

const logIn = 'Logga in med BankID';

test('a patient with BankID on another device comes in by personal number', async ({ page, server }) => {
  const started = () => server.received('POST', '/auth/bankid/start');
  await page.goto('/');
  await page.getByRole('button', { name: logIn }).click();
  const number = page.getByTestId('personalNumberInput');
  await expect(number).toBeVisible();
  await page.goBack();
  await pressAgain(page.getByRole('button', { name: logIn }));
  await number.fill('19121212 1213');
  await expect(number).toHaveValue('19121212-1213');
  await page.getByRole('button', { name: logIn }).click();
  await expect(page.getByText(/^Kontrollera numret/)).toBeVisible();
  expect(await started()).toEqual([]);

  await number.fill('191212121212');
  await pressAgain(page.getByRole('button', { name: logIn }));
  await expect(page.getByText('Öppna BankID-appen för att fortsätta.')).toBeVisible();
  await expect(page.getByText(/^Skriv din säkerhetskod/)).toBeVisible();
  await expect(page.getByRole('tab', { name: 'I dag', includeHidden: true })).toBeVisible();
  expect(await started()).toHaveLength(1);
  expect(await server.received('POST', '/auth/bankid/sign_in')).toHaveLength(3);
});

test('a new patient with BankID chooses one of their first names, and is asked for no more than is missing', async ({ page, server }) => {
  await page.goto('/');
  await page.getByRole('button', { name: logIn }).click();
  await page.getByTestId('personalNumberInput').fill('191212121311');
  await page.getByRole('button', { name: logIn }).click();

  await page.getByPlaceholder('E-postadress').fill('anna.maria@example.com');
  await page.getByPlaceholder('Telefonnummer').fill('0701234567');
  await expect(page.getByRole('textbox')).toHaveCount(2);
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await page.getByRole('button', { name: 'Maria' }).click();
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await page.getByRole('button', { name: 'Fortsätt' }).last().click();

  await expect.poll(() => server.received('PUT', '/web/patient_onboarding')).toHaveLength(1);
  const [sent] = await server.received('PUT', '/web/patient_onboarding');
  expect(sent?.body).toMatchObject({
    email: 'anna.maria@example.com',
    phone_number: '0701234567',
    preferred_name: 'Maria',
    npo_consent: true,
  });
  await expect(page.getByRole('checkbox')).toHaveCount(0);
});
