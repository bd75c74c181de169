import { screen, waitFor } from '@testing-library/react';

import { clearStorage } from '@/core/storage/storage';

import { openFirstScreen } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(clearStorage);

// The three seconds between two questions to the server pass quickly here.
vi.mock('@/core/timeout', () => ({ timeout: (ms: number) => new Promise(done => setTimeout(done, ms / 100)) }));

const button = (name: string) => screen.findByRole('button', { name });
const logIn = 'Logga in med BankID';

async function openLanding(answers: Parameters<typeof playServer>[0] = {}) {
  vi.stubGlobal('platformSettings', {
    AUTHENTICATION_METHOD: 'bankid',
    AUTHENTICATION_BANKID_REDIRECT_URL: 'korvana://',
    DEBUG_INFO: 'true',
  });
  const server = playServer(answers);
  const patient = await openFirstScreen();
  await patient.click(await button(logIn));
  return { server, patient };
}

async function openWithBankId(answers?: Parameters<typeof playServer>[0]) {
  return { ...(await openLanding(answers)), field: await screen.findByTestId('personalNumberInput') };
}

test('on a phone that has the BankID app, the app opens with the order and brings the patient back', async () => {
  vi.stubGlobal('platformPreset', { links: { canOpen: ['bankid', 'https'] } });
  const { server } = await openLanding();
  await screen.findByText('Väntar på BankID-appen...');
  vi.stubGlobal('platformPreset', undefined);
  await screen.findAllByRole('tab');
  expect(server.received('POST /auth/bankid/start')[0]?.body).toEqual({});
  const { opened } = globalThis.platform!.links as { opened: () => string[] };
  expect(opened().at(-1)).toMatch(/\?autostarttoken=[\w-]+&redirect=korvana:\/\/$/);
});

test('an attempt that was closed while it started leaves the next one alone', async () => {
  const { server, patient, field } = await openWithBankId();
  const play = fetch;
  let release = () => {};
  const held = new Promise<void>(resolve => (release = resolve));
  vi.stubGlobal('fetch', async (input: string, init: RequestInit) => {
    const answer = await play(input, init);
    if (input.endsWith('bankid/start') && server.received('POST /auth/bankid/start').length === 1) await held;
    return answer;
  });
  await patient.type(field, '191212121410'); // would end as cancelled
  await patient.click(await button(logIn));
  await waitFor(() => expect(server.received('POST /auth/bankid/start')).toHaveLength(1));
  await patient.click(await button('Stäng'));

  await patient.click(await button(logIn));
  const next = await screen.findByTestId('personalNumberInput');
  await patient.clear(next);
  await patient.type(next, '191212121212');
  await patient.click(await button(logIn));
  await screen.findByText('Öppna BankID-appen för att fortsätta.');
  release();

  expect(await screen.findAllByRole('tab')).not.toHaveLength(0);
  const orders = server.received('POST /auth/bankid/sign_in').map(({ body }) => (body as { order_reference: string }).order_reference);
  expect(new Set(orders).size).toBe(1);
  expect(orders).toHaveLength(3);
});

test.each([
  ['the patient cancels in the BankID app', '191212121410', {}, 'Du avbröt inloggningen i BankID-appen. Försök igen när du är redo.', 3],
  ['the record of the patient cannot be read after signing', '191212121212', { 'GET /api/me': 0 }, 'Ingen internetanslutning', 3],
  ['the server cannot be reached for long', '191212121212', { 'POST /auth/bankid/sign_in': 0 }, 'Ingen internetanslutning', 0],
])('%s: a dialog, and the first page to try again', async (_case, number, answers, message, asked) => {
  const { server, patient, field } = await openWithBankId(answers);
  await patient.type(field, number);
  await patient.click(await button(logIn));

  await screen.findByText(message);
  await patient.click(await button('OK'));
  expect(await button(logIn)).toHaveProperty('ariaDisabled', null);
  if (asked) expect(server.received('POST /auth/bankid/sign_in')).toHaveLength(asked);
});

test('an iPhone may cut a question to the server each time the BankID app comes to the front', async () => {
  const { patient, field } = await openWithBankId();
  const play = fetch;
  const cuts = [true, false, true, false, true, true, true];
  vi.stubGlobal('fetch', async (input: string, init: RequestInit) => {
    if (input.endsWith('bankid/sign_in') && cuts.shift()) throw new TypeError('Network request failed');
    return play(input, init);
  });
  await patient.type(field, '191212121212');
  await patient.click(await button(logIn));
  expect(await screen.findAllByRole('tab')).not.toHaveLength(0);
});

test('a physiotherapist is told that the app is for patients, and comes back to the first page', async () => {
  const { patient, field } = await openWithBankId();
  await patient.type(field, '191212121618');
  await patient.click(await button(logIn));
  await screen.findByText('Appen är till för patienter');
  await patient.click(await button('OK'));
  await button(logIn);
});
