import { act, cleanup, screen, waitFor } from '@testing-library/react';

import { clearStorage, setStorageValue } from '@/core/storage/storage';

import { openApp, openFirstScreen, rememberSignIn } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true' });
vi.stubGlobal('platformPreset', { permissions: { camera: 'granted', microphone: 'granted' } });
beforeEach(() => void vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue());
afterEach(clearStorage);

type Server = ReturnType<typeof playServer>;
const patient = 115;

const call = (server: Server, kind: 'video' | 'voice', more: object = {}, to = patient) =>
  server.request(`/dev/patients/${to}/calls`, { method: 'POST', body: JSON.stringify({ kind, ...more }) });
const push = (data: object) => act(() => platform().push.deliver(data));
const platform = () =>
  globalThis.platform as unknown as {
    push: { deliver(data: object): void };
    permissions: { set(name: string, status: string): void };
    videoRoom: { refuse(): void };
  };
const noDialog = () => waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
const aMoment = () => act(() => new Promise(resolve => setTimeout(resolve, 300)));
const open = (server: Server) => openApp(server, patient, 'PreviousAppointments', { appointments: [] });

test('a call that is answered but cannot be connected says so, and is over', async () => {
  const server = playServer({ 'POST app_to_app_calls/token': 500 });
  await call(server, 'voice');
  const { press } = await open(server);
  await press('Svara');
  await press('OK');
  await noDialog();
  expect(server.received('POST app_to_app_calls/token').length).toBeGreaterThan(1);
});

test('a video call that could not be connected rings again, and can be answered then', async () => {
  const server = playServer();
  await call(server, 'video');
  const { press } = await open(server);
  await screen.findByRole('dialog', { name: 'Inkommande videosamtal' });
  platform().videoRoom.refuse();
  await press('Svara');
  await screen.findByRole('dialog', { name: 'Inkommande videosamtal' });
  await press('Svara');
  await screen.findByRole('button', { name: 'Lägg på' });
  await press('Lägg på');
});

test('a phone that cannot ask for the microphone ends the call, and not the app', async () => {
  const server = playServer();
  await call(server, 'voice');
  const { press } = await open(server);
  const { permissions } = await import('@/platform/permissions');
  vi.spyOn(permissions, 'request').mockRejectedValueOnce(new Error('the system does not answer'));
  await press('Svara');
  await press('OK');
  await noDialog();
});

test.each([
  { kind: 'voice', rejection: 'POST app_to_app_calls/*/reject', slow: '/web/app_to_app_calls/token' },
  { kind: 'video', rejection: 'POST video_calls/*/reject', slow: '/stand-in/call_rooms/*' },
] as const)(
  'a $kind call that is hung up before it stands is declined, whatever the server makes of it',
  async ({ kind, rejection, slow }) => {
    const server = playServer({ [rejection]: 500 });
    await server.request('/dev/rules', { method: 'POST', body: JSON.stringify({ path: slow, delay_ms: 10_000 }) });
    await call(server, kind);
    const { press } = await open(server);
    await press('Svara');
    await press('Lägg på');
    await noDialog();
    await waitFor(() => expect(server.received(rejection)).toHaveLength(1));
    await aMoment();
    expect(screen.queryByRole('dialog', { hidden: true })).toBeNull();
  },
);

test('a microphone that is allowed beside the page connects the call without another press', async () => {
  const server = playServer();
  await call(server, 'voice');
  const { press } = await open(server);
  platform().permissions.set('microphone', 'blocked');
  await press('Svara');
  await screen.findByText('Vill du kunna ha röstsamtal?');
  platform().permissions.set('microphone', 'granted');
  await waitFor(() => expect(screen.getByRole('switch', { name: 'Mikrofon' }).getAttribute('aria-disabled')).not.toBe('true'));
  await press('Lägg på');
});

test.each(['video', 'voice'] as const)('a missed %s call is told once, also after a restart and a sign-out', async kind => {
  const server = playServer();
  await call(server, kind, { state: 'missed' });
  const { press } = await open(server);
  await screen.findByRole('dialog', { name: 'Missat samtal' });
  await press('OK');
  await noDialog();

  cleanup();
  await clearStorage();
  const asked = server.received('GET video_calls/last_call').length;
  await open(server);
  await waitFor(() => expect(server.received('GET video_calls/last_call').length).toBeGreaterThan(asked));
  await aMoment();
  expect(screen.queryByRole('dialog', { hidden: true })).toBeNull();
});

test('what no longer rings, or cannot be read, disturbs nobody', async () => {
  const server = playServer({ 'GET app_to_app_calls/last_call': { call: { id: 'one' } } });
  await call(server, 'video', { minutes_ago: 21 });
  await open(server);
  await waitFor(() => expect(server.received('GET video_calls/last_call')).toHaveLength(1));
  await aMoment();
  expect(screen.queryByRole('dialog', { hidden: true })).toBeNull();

  await call(server, 'video', { minutes_ago: 19 });
  push({ type: 'video_call' });
  await screen.findByRole('dialog', { name: 'Inkommande videosamtal' });
  server.answer('GET video_calls/last_call', { call: { state: 'cancelled' } });
  push({ type: 'video_call' });
  await noDialog();
});

test('a video call that is answered in another tab stops ringing, and opens no second camera', async () => {
  const server = playServer();
  const { id } = (await (await call(server, 'video')).json()) as { id: number };
  await open(server);
  await screen.findByRole('dialog', { name: 'Inkommande videosamtal' });
  await setStorageValue('VIDEO_CALL_LAST_ANSWERED_ID', id);
  push({ type: 'video_call' });
  await noDialog();
});

test('a new patient can be called before the treatment has begun', async () => {
  const server = playServer();
  await rememberSignIn(server, 'new');
  await openFirstScreen();
  await waitFor(() => expect(server.received('GET app_to_app_calls/last_call')).toHaveLength(1));
  await call(server, 'voice', {}, 109);
  push({ type: 'call' });
  await screen.findByRole('dialog', { name: 'Inkommande samtal...' });
});
