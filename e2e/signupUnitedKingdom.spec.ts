import { expect, test } from './app';

test.use({ market: 'UK', locale: 'en-GB' });

test('a new patient in the United Kingdom gives a postcode and comes to the onboarding', async ({ page, server }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'English' })).toBeVisible();
  await page.getByRole('button', { name: 'Create account' }).click();
  const entries = {
    'First name': 'Ann',
    'Last name': 'Hill',
    Email: 'ann.hill@example.com',
    'Phone number': '07700900123',
    Postcode: '90210',
  };
  for (const [field, text] of Object.entries(entries)) await page.getByPlaceholder(field, { exact: true }).fill(text);
  await page.getByPlaceholder(/^Password/).fill('soft knees 7');
  await expect(page.getByTestId('standardValidation')).toBeVisible(); // that is a place in the United States

  await page.getByPlaceholder('Postcode').fill('SW1A 1AA');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await page.getByRole('button', { name: 'Continue' }).last().click();

  await expect.poll(() => server.received('PUT', '/web/patient_onboarding')).toHaveLength(1);
  const [sent] = await server.received('PUT', '/web/patient_onboarding');
  expect(sent?.body).toMatchObject({ country_code: 'GB', language_code: 'en', zip_code: 'SW1A 1AA' });
  expect(sent?.body).not.toHaveProperty('npo_consent');
  await expect(page.getByPlaceholder('Postcode')).toBeHidden();
});
