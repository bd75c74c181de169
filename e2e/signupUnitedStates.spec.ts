import { expect, pressAgain, test } from './app';

test.use({ market: 'US' });

test('a place that is not covered leads to the offer to be told, and back to every entry', async ({ page, server }) => {
  await page.addInitScript(() => localStorage.setItem('SELECTED_LOCALE', '"es-US"'));
  await page.goto('/');
  await page.getByRole('button', { name: 'Crear una cuenta' }).click();
  const entries = {
    Nombre: 'Ana',
    Apellidos: 'Ruiz',
    'Correo electrónico': 'ana.ruiz@example.com',
    'Número de teléfono': '3105550123',
    'Código postal': '99999',
  };
  for (const [field, text] of Object.entries(entries)) await page.getByPlaceholder(field, { exact: true }).fill(text);
  await page.getByPlaceholder('¿Cómo le llamamos?').fill('  ');
  await page.getByPlaceholder(/^Contraseña/).fill('rodillas 7');
  await page.getByRole('button', { name: 'Crear una cuenta' }).last().click();

  await page.getByRole('button', { name: 'Avísenme' }).click();
  await page.getByRole('dialog', { name: 'Gracias' }).getByRole('button', { name: 'OK' }).click();
  const [interest] = await server.received('POST', '/web/interest_registrations');
  expect(interest?.query).toEqual({ email: 'ana.ruiz@example.com', country_code: 'US', zip_code: '99999' });

  await page.getByRole('button', { name: 'Atrás' }).last().click();
  for (const [field, text] of Object.entries(entries)) await expect(page.getByPlaceholder(field, { exact: true })).toHaveValue(text);
  await page.getByPlaceholder('Código postal').fill('90210');
  await pressAgain(page.getByRole('button', { name: 'Crear una cuenta' }).last());
  await expect(page.getByPlaceholder('Código postal')).toBeHidden();
  const [sent] = await server.received('PUT', '/web/patient_onboarding');
  expect(sent?.body).toMatchObject({ first_name: 'Ana', zip_code: '90210', language_code: 'es', gdpr_consent: true });
  expect(sent?.body).not.toHaveProperty('email');
  expect(sent?.body).not.toHaveProperty('preferred_name');
});
