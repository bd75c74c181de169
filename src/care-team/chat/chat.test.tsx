import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { therapistRecord } from '../../../server/data/therapists.ts';
import { openApp } from '../../../test/openApp.tsx';
import { playServer } from '../../../test/playServer.ts';

const openChat = (server: ReturnType<typeof playServer>, patient: string) => openApp(server, patient, 'Home', { screen: 'Messages' });

test('a message waits for the physiotherapist’s record, and keeps its text until the server has it', async () => {
  const server = playServer({ 'GET therapists': 500, 'POST messages': [503, 200] });
  const patient = await openChat(server, 'chat');
  const field = await screen.findByLabelText('Skriv ett meddelande');
  await patient.type('Skriv ett meddelande', 'Hej');
  await patient.press('Skicka');
  expect(field).toHaveProperty('readOnly', true);
  server.answer('GET therapists', [therapistRecord('sv')]);

  await patient.press('OK');
  expect(field).toHaveProperty('value', 'Hej');
  await patient.press('Skicka');
  await waitFor(() => expect(field).toHaveProperty('value', ''));
  expect(server.received('POST messages').map(({ body }) => body)).toEqual(Array(2).fill({ to: 201, body: 'Hej' }));
});

test('a message whose answer is lost counts as sent once the conversation has it, but not the same words written anew', async () => {
  const server = playServer();
  const patient = await openChat(server, 'chat');
  await screen.findAllByTestId('messageItem');
  const rule = (more: object) => server.request('/dev/rules', { method: 'POST', body: JSON.stringify({ status: 500, ...more }) });
  const isSent = () => waitFor(() => expect(screen.getByLabelText('Skriv ett meddelande')).toHaveProperty('value', ''));
  await rule({ method: 'POST', path: '/web/messages', after: true });
  await patient.type('Skriv ett meddelande', 'Ja');
  await patient.press('Skicka');
  await isSent();
  expect(screen.queryByRole('dialog')).toBeNull();

  await rule({ method: 'POST', path: '/web/messages', after: true });
  await rule({ method: 'GET', path: '/web/users/*/conversations', times: 0 });
  await patient.type('Skriv ett meddelande', 'Ja');
  await patient.press('Skicka');
  await patient.press('OK');
  await patient.type('Skriv ett meddelande', '{Backspace>2/}Ja');
  await patient.press('Skicka');
  await isSent();
  expect(server.received('POST messages')).toHaveLength(3);
});

test('a message that is sent while the chat still loads stands there once', async () => {
  const server = playServer();
  const slow = { method: 'GET', path: '/web/users/*/conversations', delay_ms: 2000 };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(slow) });
  const patient = await openChat(server, 'chat');
  await patient.type('Skriv ett meddelande', 'Hej');
  await patient.press('Skicka');
  await screen.findAllByTestId('messageItem');
  expect(screen.getAllByText('Hej')).toHaveLength(1);
});

test('a message of a kind that the app does not know is read once the chat was open, and one that comes meanwhile is read out', async () => {
  const server = playServer();
  const write = (message: object) => server.request('/dev/patients/114/messages', { method: 'POST', body: JSON.stringify(message) });
  for (let count = 0; count < 15; count++) await write({ type: 'hologram' });
  await write({ body: 'Hej igen' });
  await openChat(server, 'chat');
  await screen.findByText('Hej igen');
  await waitFor(() => expect(screen.getAllByTestId('messageItem').length).toBeGreaterThan(1)); // those before them
  await write({ body: 'Hur gick det?' });
  await write({ type: 'hologram' });
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  await waitFor(() => expect(screen.getByRole('alert').textContent).toBe('Maria: Hur gick det?'));

  fireEvent.click(screen.getByRole('tab', { name: 'Min sida' }));
  await waitFor(() => expect(screen.getByRole('tab', { name: 'Meddelanden' })).toBeTruthy());
  await write({ body: 'Vi ses!' });
  for (const state of ['hidden', 'visible'] as const) {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  const marked = await screen.findByText('1 nytt meddelande');
  expect(marked.closest('[data-testid=messageItem]')?.textContent).toContain('Vi ses!');
});

test.each([
  { who: 'intro', shows: 'Här kommer chatten med din behandlare att finnas' },
  { who: 'explore', press: 'Boka vårdsamtal', shows: 'Ett telefonsamtal med en fysioterapeut' },
  { who: 'offer', press: 'Skriv ett meddelande', shows: 'Din behandling är pausad' },
])('the closed chat of "$who" says how to go on', async ({ who, press, shows }) => {
  const patient = await openChat(playServer(), who);
  if (press) await patient.press(press);
  await waitFor(() => expect(screen.getAllByText(shows).some(text => text.closest('[aria-modal]'))).toBe(Boolean(press)));
});
