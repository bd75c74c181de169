import type { RemoteMessage } from '@react-native-firebase/messaging';

import type { PushMessage } from './types';

type Tap = (message: RemoteMessage) => void;

/** What outlives a restart of the script. */
const phone = vi.hoisted(() => ({
  kept: new Map<string, string>(),
  keepsNothing: false,
  launchedBy: null as unknown,
  tapped: undefined as unknown as Tap,
  arrived: undefined as unknown as Tap,
  newToken: undefined as unknown as () => void,
}));

vi.mock('../protectedStore', () => ({
  protectedStore: {
    get: async (key: string) => phone.kept.get(key) ?? null,
    async set(key: string, value: string) {
      if (phone.keepsNothing) throw new Error('no room');
      phone.kept.set(key, value);
    },
  },
}));
vi.mock('expo-notifications', () => ({}));
vi.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  setBackgroundMessageHandler() {},
  onNotificationOpenedApp: (_messaging: unknown, listener: Tap) => void (phone.tapped = listener),
  onMessage: (_messaging: unknown, listener: Tap) => void (phone.arrived = listener),
  onTokenRefresh: (_messaging: unknown, listener: () => void) => void (phone.newToken = listener),
  getToken: async () => 'token',
  async deleteToken() {},
  async getInitialNotification() {
    const message = phone.launchedBy;
    phone.launchedBy = null;
    return message;
  },
}));

const aMoment = () => new Promise(resolve => setTimeout(resolve, 10));
const message = (messageId: string, data: RemoteMessage['data'] = {}): RemoteMessage => ({ messageId, data, fcmOptions: {} });

/** Starts the script, as the phone does at a launch, after a sign-out and after an update. */
async function start() {
  vi.resetModules();
  const { push } = await import('./firebase');
  const opened: string[] = [];
  return { push, opened, listen: () => push.onOpened(({ id }) => opened.push(id)) };
}

beforeEach(() => {
  phone.kept.clear();
  phone.keepsNothing = false;
  phone.launchedBy = null;
});

test.each([{ keepsNothing: false }, { keepsNothing: true }])('a tap that an iPhone reports in two ways opens once (%o)', async given => {
  Object.assign(phone, given, { launchedBy: message('a') });
  const app = await start();
  phone.tapped(message('a'));
  await aMoment();
  app.listen()(); // gone at once
  await aMoment();
  expect(app.opened).toEqual([]);

  app.listen();
  await aMoment();
  phone.tapped(message('b'));
  phone.tapped(message('c'));
  await aMoment();
  expect(app.opened).toEqual(['a', 'b', 'c']);
});

test('what somebody has opened does not open again for the next patient; what nobody has seen still does', async () => {
  const first = await start();
  first.listen();
  phone.tapped(message('a'));
  await aMoment();
  expect(first.opened).toEqual(['a']);

  phone.launchedBy = message('a'); // the phone still names it
  const next = await start();
  next.listen();
  await aMoment();
  expect(next.opened).toEqual([]);

  const signedOut = await start();
  phone.tapped(message('b'));
  await aMoment();
  expect(signedOut.opened).toEqual([]);
  phone.launchedBy = message('b');
  const signedIn = await start();
  signedIn.listen();
  await aMoment();
  expect(signedIn.opened).toEqual(['b']);
});

test('a tap that brings the first screen to a script which already runs is found', async () => {
  const app = await start();
  app.listen()();
  await aMoment();
  phone.launchedBy = message('a');
  app.listen();
  await aMoment();
  expect(app.opened).toEqual(['a']);
});

test('of the data only texts come through', async () => {
  const { push } = await start();
  const received: PushMessage[] = [];
  push.onMessage(arrived => received.push(arrived));
  phone.arrived(message('a', { type: 'call', call_id: 7 as unknown as string, caller: { name: 'Ann' } }));
  phone.arrived({ messageId: 'b', fcmOptions: {} });
  expect(received).toEqual([
    { id: 'a', data: { type: 'call' } },
    { id: 'b', data: {} },
  ]);
});

test('the address that follows one given up is not told to the patient who leaves', async () => {
  const { push } = await start();
  const changed = vi.fn();
  push.onTokenChange(changed);
  await push.deleteToken();
  phone.newToken();
  expect(changed).not.toHaveBeenCalled();

  await push.getToken(); // for the next patient
  phone.newToken();
  expect(changed).toHaveBeenCalledOnce();
});
