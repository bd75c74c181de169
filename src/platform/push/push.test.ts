import type { Push, PushMessage } from './types';

interface Steering {
  open(data?: Record<string, string>): void;
}

let push: Push;
let steering: Steering;

beforeAll(async () => {
  globalThis.platformSettings = { DEBUG_INFO: 'true' };
  push = (await import('./index')).push;
  steering = globalThis.platform?.push as Steering;
});

const aMoment = () => new Promise(resolve => setTimeout(resolve, 5));

test('an opened message waits for a listener that stays, and comes once', async () => {
  const first: PushMessage[] = [];
  const later: PushMessage[] = [];
  steering.open({ type: 'call' });
  await aMoment();

  push.onOpened(() => expect.unreachable('removed at once'))();
  const stop = push.onOpened(message => first.push(message));
  await aMoment();
  stop();
  stop();
  push.onOpened(message => later.push(message));
  await aMoment();
  expect(first.map(message => message.data)).toEqual([{ type: 'call' }]);
  expect(later).toEqual([]);

  steering.open();
  await aMoment();
  expect(later.map(message => message.data)).toEqual([{}]);
});
