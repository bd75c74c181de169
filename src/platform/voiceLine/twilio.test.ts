import { Platform } from 'react-native';

import { voiceLine } from './twilio';

/** The package, as far as phones show it: a call exists before it stands, and what has ended can be neither muted nor left. */
const phone = vi.hoisted(() => {
  const calls: { tell: (event: string, error?: Error) => void; isMuted: boolean; isLeft: boolean }[] = [];
  return { calls, connect: vi.fn(), configure: vi.fn(async () => {}), openCall: () => {} };
});
vi.mock('@twilio/voice-react-native-sdk', async () => {
  const { EventEmitter } = await import('node:events');
  class Call extends EventEmitter {
    static Event = { Connected: 'connected', ConnectFailure: 'connectFailure', Disconnected: 'disconnected' };
    stands = false;
    record = { tell: (event: string, error?: Error) => this.happen(event, error), isMuted: false, isLeft: false };
    happen(event: string, error?: Error) {
      this.stands = event === 'connected';
      if (event !== 'connected') this.record.isLeft = true;
      this.emit(event, error);
    }
    async mute(on: boolean) {
      if (this.record.isLeft) throw new Error('Call not found');
      if (this.stands) this.record.isMuted = on;
    }
    async disconnect() {
      if (this.record.isLeft) throw new Error('Call not found');
      this.record.isLeft = true;
      setTimeout(() => this.happen('disconnected'), 0);
    }
  }
  class Voice {
    setCallKitConfiguration = phone.configure;
    connect(token: string, options: object) {
      phone.connect(token, options);
      return new Promise(resolve => {
        phone.openCall = () => {
          const call = new Call();
          phone.calls.push(call.record);
          resolve(call);
        };
      });
    }
  }
  return { Call, Voice };
});

/** What keeps Android from silencing the call where the patient allows no notifications. */
const { service, allowed } = vi.hoisted(() => ({
  service: { start: vi.fn(async () => {}), stop: vi.fn(async () => {}) },
  allowed: vi.fn(),
}));
vi.mock('expo', () => ({ requireOptionalNativeModule: () => service }));
vi.mock('../permissions', () => ({ permissions: { check: async () => [allowed()] } }));

const aMoment = () => new Promise(resolve => setTimeout(resolve, 10));
const ended = vi.fn();
voiceLine.onEnded(ended);

async function join() {
  const joined = voiceLine.connect('conference');
  joined.catch(() => {});
  phone.openCall();
  await aMoment();
  return { joined, call: phone.calls.at(-1)! };
}
beforeEach(() => {
  voiceLine.disconnect();
  return aMoment().then(() => void vi.clearAllMocks());
});

test('a call that is hung up before the phone has opened it ends once and never begins', async () => {
  void voiceLine.connect('conference');
  voiceLine.disconnect();
  phone.openCall();
  await aMoment();
  expect(phone.calls.at(-1)).toMatchObject({ isLeft: true });
  expect(ended).toHaveBeenCalledTimes(1);
});

test.each([
  ['the patient hangs up', () => voiceLine.disconnect()],
  ['the caller hangs up', () => phone.calls.at(-1)!.tell('disconnected')],
  ['the connection breaks', () => phone.calls.at(-1)!.tell('disconnected', new Error('Gone'))],
])('a running call ends once when %s', async (_who, hangUp) => {
  const { joined, call } = await join();
  call.tell('connected');
  await joined;
  expect(ended).not.toHaveBeenCalled();
  hangUp();
  await aMoment();
  expect(call.isLeft).toBe(true);
  expect(ended).toHaveBeenCalledTimes(1);
});

test('a refused token is a failure to connect, and no end of a call', async () => {
  const { joined, call } = await join();
  call.tell('connectFailure', new Error('Access token expired'));
  await expect(joined).rejects.toThrow('Access token expired');
  expect(ended).not.toHaveBeenCalled();
  voiceLine.disconnect();
  await aMoment();
  expect(ended).toHaveBeenCalledTimes(1);
});

test('a phone that never opens the call fails to connect, and a late call is hung up', async () => {
  vi.useFakeTimers();
  const joined = voiceLine.connect('conference');
  const refused = expect(joined).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(60_000);
  await refused;
  vi.useRealTimers();
  voiceLine.disconnect();
  phone.openCall();
  await aMoment();
  expect(phone.calls.at(-1)).toMatchObject({ isLeft: true });
});

test('what is muted before the call stands stays muted, and the next call is not', async () => {
  const first = await join();
  voiceLine.setMuted(true);
  first.call.tell('connected');
  await first.joined;
  expect(first.call.isMuted).toBe(true);
  voiceLine.disconnect();
  const second = await join();
  second.call.tell('connected');
  expect(second.call.isMuted).toBe(false);
});

test.each([
  ['granted', 0],
  ['blocked', 1],
])('the microphone stays on behind other apps where notifications are %s', async (status, times) => {
  allowed.mockReturnValueOnce(status);
  await join();
  expect(service.start).toHaveBeenCalledTimes(times);
  expect(service.stop).not.toHaveBeenCalled();
  voiceLine.disconnect();
  expect(service.stop).toHaveBeenCalled();
});

test("the phone's call screen names the app in each call, and is set up once", async () => {
  Platform.OS = 'ios';
  for (const token of ['one', 'two']) {
    await voiceLine.prepare(token);
    await voiceLine.setSystemCallName('Korvana');
    await join();
    const name = { contactHandle: 'Korvana', notificationDisplayName: 'Korvana' };
    expect(phone.connect).toHaveBeenLastCalledWith(token, { params: { To: 'conference' }, ...name });
  }
  expect(phone.configure).toHaveBeenCalledExactlyOnceWith({ callKitIncludesCallsInRecents: false });
});
