import { act, screen, waitFor } from '@testing-library/react';
import type { UserEvent } from '@testing-library/user-event';

import { Optimizely } from '@/core/experiments/experiments';
import { clearStorage } from '@/core/storage/storage';

import { openFirstScreen } from '../../test/openApp';
import { playServer } from '../../test/playServer';

vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true' });
vi.stubGlobal('platformPreset', { links: { canOpen: ['https'] } }); // takes addresses without opening a window
afterEach(clearStorage);

const links = () => globalThis.platform!.links as { arrive: (address: string) => void; opened: () => string[] };
const button = (name: string) => screen.findByRole('button', { name });

async function enter(patient: UserEvent, email: string, password: string) {
  await patient.click(await button('Logga in'));
  await patient.click(await screen.findByTestId('emailInput'));
  await patient.paste(email);
  await patient.click(screen.getByTestId('passwordInput'));
  await patient.paste(password);
  await waitFor(() => expect(screen.getByTestId('doLogin')).toHaveProperty('disabled', false));
  await patient.click(screen.getByTestId('doLogin'));
}

test('a patient mistypes the password, mends it and comes to the activities of the day', async () => {
  const server = playServer({ 'POST /auth/sign_in': 401 });
  const patient = await openFirstScreen();
  await enter(patient, 'today@example.com', 'wrong word');

  await screen.findByText(/^Fel e-postadress eller lösenord/);
  const { authHeaders, refreshToken } = server.signIn('today');
  server.answer('POST /auth/sign_in', {
    result: { id_token: authHeaders.Authorization.replace('JWT ', ''), refresh_token: refreshToken },
  });
  await patient.type(screen.getByTestId('passwordInput'), '!');
  expect(screen.queryByText(/^Fel e-postadress eller lösenord/)).toBeNull();
  await waitFor(async () => {
    await patient.click(screen.getByTestId('doLogin')); // one right after the other counts as one
    expect(server.received('POST /auth/sign_in')).toHaveLength(2);
  });

  expect(await screen.findAllByRole('tab')).not.toHaveLength(0);
});

test('an expired password leads to the page for a new one, with the address filled in', async () => {
  playServer({ 'POST /auth/sign_in': 418 });
  const patient = await openFirstScreen();
  await enter(patient, 'expired@example.com', 'long ago it fitted');

  await patient.click(await button('Nytt lösenord'));
  expect(links().opened().at(-1)).toMatch(/password-reset\?lang=sv-SE&email=expired%40example\.com$/);
  expect(screen.queryByText('Ditt lösenord har gått ut')).toBeNull();
});

test('what is missing shows when the greyed button is tapped', async () => {
  const server = playServer();
  const patient = await openFirstScreen();
  await patient.click(await button('Logga in'));
  await patient.click(await screen.findByTestId('doLogin'));

  expect(await screen.findAllByTestId('standardValidation')).toHaveLength(2);
  expect(server.received('POST /auth/sign_in')).toEqual([]);
});

test('a login link opens the form with its address', async () => {
  playServer();
  await openFirstScreen();
  await button('Logga in');
  act(() => links().arrive('https://korvana.example/?email=anna%40example.com#/page/login'));
  expect(await screen.findByTestId('emailInput')).toHaveProperty('value', 'anna@example.com');
});

test('an outage is told in the language of the patient, who can choose another country', async () => {
  const server = playServer();
  const incident = (id: string, body: string) => ({
    id,
    components: [{ id: 'app', status: 'major_outage' }],
    incident_updates: [{ body }],
  });
  server.answer('GET /api/v2/components.json', { components: [{ id: 'app', status: 'major_outage' }] });
  server.answer('GET /api/v2/incidents/unresolved.json', {
    incidents: [
      incident('1', 'Video calls are slow.'),
      incident('2', 'We are having some technical issues at the moment but working as quickly as we can to solve them.'),
    ],
  });
  const patient = await openFirstScreen();
  await screen.findByText(/^Vi har tekniska problem just nu/);
  await screen.findByText('Video calls are slow.');

  await patient.click(await button('Sverige'));
  await patient.click(await button('France'));
  await button('Français');
});

test('a country that is adopted late closes only its own list, not what the patient has opened since', async () => {
  playServer();
  const patient = await openFirstScreen();
  let adopt = () => {};
  vi.spyOn(Optimizely, 'setUserAttributes').mockReturnValueOnce(new Promise(done => (adopt = done)));
  await patient.click(await button('Sverige'));
  await patient.click(await button('France'));
  await waitFor(() => expect(Optimizely.setUserAttributes).toHaveBeenCalled());
  act(() => history.back());
  await patient.click(await screen.findByTestId('createAccount'));
  const field = await screen.findByPlaceholderText('Prénom');
  await act(async () => adopt());
  expect(field.isConnected).toBe(true);
});
