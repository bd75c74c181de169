import { screen, waitFor } from '@testing-library/react';

import { go } from '@/core/navigation/go';
import { getStorageValue, setStorageValue } from '@/core/storage/storage';

import { openApp, openFirstScreen, rememberSignIn } from '../../test/openApp';
import { playServer } from '../../test/playServer';

test('logging out ends the messages to this phone first, then the sign-in, and forgets the patient', async () => {
  const server = playServer({ 'DELETE /web/push_notification_tokens/*': 500 });
  await rememberSignIn(server, 'new');
  await setStorageValue('PUSH_TOKEN_ID', 7);
  const onDidConfirm = vi.fn();
  const patient = await openFirstScreen(navigation => go(navigation, 'Logout', { onDidConfirm }));

  await patient.click(await screen.findByRole('button', { name: 'Ja, logga ut' }));
  await waitFor(async () => expect(await getStorageValue('AUTHENTICATION_HEADERS')).toBeUndefined());
  expect(onDidConfirm).toHaveBeenCalledOnce();
  const [removal] = server.received('DELETE /web/push_notification_tokens/*');
  const [signOut] = server.received('POST /auth/sign_out');
  expect(removal?.path).toMatch(/7$/);
  expect(removal?.n).toBeLessThan(signOut?.n ?? 0);
});

test('who stays signed in because logging out fails goes on getting messages, however often it fails', async () => {
  const server = playServer({ 'POST /auth/sign_out': 500 });
  const registrations = () => server.received('POST /web/users/*/push_notification_tokens');
  const { press } = await openApp(server, 'today', 'Settings');
  await waitFor(async () => expect(await getStorageValue('PUSH_TOKEN_ID')).toBeDefined());
  const before = registrations().length;

  server.answer('POST /web/users/*/push_notification_tokens', [500, 200]);
  await press('Logga ut');
  await waitFor(() => expect(registrations()).toHaveLength(before + 1));
  expect(server.received('DELETE /web/push_notification_tokens/*')[0]?.n).toBeLessThan(registrations().at(-1)?.n ?? 0);

  await press('OK');
  await press('Logga ut');
  await waitFor(() => expect(registrations()).toHaveLength(before + 2));
});
