import { screen, waitFor } from '@testing-library/react';
import type { UserEvent } from '@testing-library/user-event';

import { clearStorage, setStorageValue } from '@/core/storage/storage';

import { openFirstScreen } from '../../test/openApp';
import { playServer } from '../../test/playServer';

afterEach(clearStorage);

const account = { email: 'anna.berg@example.com', password: 'mjuka knän 7' };
const emailTaken = /^(Det finns redan ett konto|Un compte existe déjà)/;

async function goOn(patient: UserEvent) {
  const button = await waitFor(() => {
    const last = screen.getAllByRole<HTMLButtonElement>('button', { name: /^(Fortsätt|Continuer)$/ }).at(-1)!;
    expect(last.disabled).toBe(false);
    return last;
  });
  await patient.click(button);
}

async function fillIn(email = account.email) {
  const patient = await openFirstScreen();
  await patient.click(await screen.findByTestId('createAccount'));
  const entries = [
    [/^(Förnamn|Prénom)$/, 'Anna'],
    [/^(Efternamn|Nom)$/, 'Berg'],
    [/^(E-postadress|Adresse e-mail)$/, email],
    [/^(Lösenord|Mot de passe)/, account.password],
    [/^(Telefonnummer|Numéro de téléphone)$/, '0701234567'],
  ] as const;
  for (const [field, text] of entries) {
    await patient.click(await screen.findByPlaceholderText(field));
    await patient.paste(text);
  }
  await goOn(patient);
  return patient;
}

async function acceptTerms(patient: UserEvent) {
  for (const box of await screen.findAllByRole('checkbox')) await patient.click(box);
  await goOn(patient);
}

test('an account whose confirmation got lost on the way is found again, not refused as taken', async () => {
  const server = playServer();
  const post = (path: string, body: object) =>
    server.request(path, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) });
  await post('/dev/rules', { method: 'POST', path: '/auth/email/sign_up', times: 1, disconnect: true });
  const patient = await fillIn();
  await acceptTerms(patient);
  const ok = await screen.findByRole('button', { name: 'OK' });

  await post('/auth/email/sign_up', { ...account, password_confirmation: account.password, country_code: 'SE' });
  await patient.click(ok);
  await goOn(patient);

  await waitFor(() => expect(server.received('PUT patient_onboarding')).toHaveLength(1));
});

test('an account whose password was changed before its first sign-in leads back to the form, which offers a new password', async () => {
  const server = playServer({ 'POST /auth/sign_in': [500, 401] });
  const patient = await fillIn();
  await acceptTerms(patient);
  await patient.click(await screen.findByRole('button', { name: 'OK' }));
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(3);

  await goOn(patient);
  await patient.click(await screen.findByRole('button', { name: 'OK' }));
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(server.received('POST /auth/sign_in')).toHaveLength(2);
  await goOn(patient);
  await screen.findByText(emailTaken);
});

test.each([
  { what: 'a taken address', email: 'today@example.com', says: emailTaken },
  { what: 'a missing invitation', email: 'uninvited@example.com', says: /invitation/i },
  { what: 'a server that is down', email: account.email, isDown: true, says: 'OK' },
])('$what is told in France, and the entries stay', async ({ email, isDown, says }) => {
  await setStorageValue('SELECTED_MARKET', 'FR');
  playServer(isDown ? { 'GET auth/email': 503 } : {});
  await fillIn(email);

  await screen.findByText(says);
  expect(screen.queryAllByText(emailTaken)).toHaveLength(says === emailTaken ? 1 : 0);
  expect(screen.getByPlaceholderText('Adresse e-mail')).toHaveProperty('value', email);
  expect(screen.queryByRole('checkbox')).toBeNull();
});
