import AsyncStorage from '@react-native-async-storage/async-storage';
import { NativeModules } from 'react-native';

import { timeout } from '@/core/timeout';

import type { AnalyticsClient } from './types';

const advertisingId = vi.hoisted(() => vi.fn<() => Promise<string>>());

vi.mock('../attribution', () => ({ attribution: { advertisingId } }));
vi.mock('react-native-get-random-values', () => ({}));

interface Stored {
  events: { event?: string; type: string; userId?: string; context: { device: { advertisingId?: string } } }[];
}

const key = 'WriteKey';
const stored = async (name: string) => JSON.parse((await AsyncStorage.getItem(`${key}-${name}`)) ?? '{}') as Stored;
const online = async () => Response.json({ integrations: { 'Segment.io': { apiKey: key } } });
const offline = async () => Promise.reject(new TypeError('Network request failed'));

/** The package itself runs, with nothing but the phone and the service played. */
async function start(answer: (address: string, options?: RequestInit) => Promise<Response>): Promise<AnalyticsClient> {
  vi.resetModules();
  vi.stubGlobal('fetch', answer);
  return (await import('./segment')).analytics;
}

const queued = (name: string) =>
  vi.waitFor(async () => (await stored('events')).events.find(({ event }) => event === name) ?? expect.fail(`${name} is not there yet`));

beforeAll(() => {
  vi.stubGlobal('platformSettings', { SEGMENT_WRITE_KEY: key });
  Object.assign(NativeModules, { AnalyticsReactNative: { getContextInfo: async () => ({ appVersion: '3.45.0' }) }, Sovran: {} });
});

test('an offline first start loses no event, and none waits for the advertising id', async () => {
  advertisingId.mockReturnValue(new Promise(() => {}));
  const analytics = await start(offline);
  expect(analytics.anonymousId()).toMatch(/^[\da-f-]{36}$/);
  analytics.track('Message Sent', { platform: 'mobile-app' });
  expect(await queued('Message Sent')).toMatchObject({ properties: { platform: 'mobile-app' } });
  expect(advertisingId).toHaveBeenCalledTimes(1);
});

test('who comes back counts under the first id as soon as the phone has read it', async () => {
  const first = (await start(online)).anonymousId();
  await vi.waitFor(async () => expect(JSON.stringify(await stored('userInfo'))).toContain(first));

  const read = localStorage.getItem.bind(localStorage);
  const slowly = vi.spyOn(Storage.prototype, 'getItem').mockImplementation(name => timeout(100).then(() => read(name)) as never);
  const analytics = await start(online);
  const ids = [analytics.anonymousId()];
  analytics.onAnonymousId(() => ids.push(analytics.anonymousId()));
  await vi.waitFor(() => expect(ids).toEqual([expect.not.stringContaining(first), first]));
  slowly.mockRestore();
});

test('after a sign-out, which restarts the app at once, nobody counts as the last patient', async () => {
  advertisingId.mockResolvedValue('ad-id');
  const before = await start(online);
  before.identify('7', { email: 'a@b.c' });
  before.track('Signed in', {});
  expect(await queued('Signed in')).toMatchObject({ userId: '7', context: { device: { advertisingId: 'ad-id' } } });
  await vi.waitFor(async () => expect(JSON.stringify(await stored('userInfo'))).toContain('a@b.c'), 3000);

  before.reset();
  await vi.waitFor(async () => expect(JSON.stringify(await stored('userInfo'))).not.toContain('a@b.c'), 300);
});

test('after a sign-out before the package was ready, too', async () => {
  advertisingId.mockResolvedValue('ad-id');
  const before = await start(() => new Promise(() => {}));
  before.identify('8', { email: 'b@b.c' });
  await vi.waitFor(async () => expect(await AsyncStorage.getItem(`${key}-pendingEvents`)).toContain('b@b.c'));
  before.reset();
  await vi.waitFor(async () => expect(await AsyncStorage.getItem(`${key}-pendingEvents`)).not.toContain('b@b.c'), 300);

  const after = await start(online);
  after.track('Landing page opened', {});
  expect(await queued('Landing page opened')).not.toHaveProperty('userId');
});

test('events of an offline first start go only where the service keeps this account', async () => {
  await AsyncStorage.clear();
  const sentTo: string[] = [];
  let answer: typeof online = offline;
  const analytics = await start(async (address: string, options?: RequestInit) => {
    if (options?.method !== 'POST') return answer();
    sentTo.push(address);
    return new Response();
  });
  const trackMany = () => Array.from({ length: 20 }, () => analytics.track('Message Sent', {})); // as many as make the package send
  trackMany();
  await queued('Message Sent');
  answer = async () => Response.json({ integrations: { 'Segment.io': { apiKey: key, apiHost: 'events.europe.example/v1' } } });
  trackMany();
  await vi.waitFor(() => expect(sentTo).toEqual(['https://events.europe.example/v1/b']), 3000);
});

test('where the service is blocked for good, old events make room for new ones', async () => {
  await AsyncStorage.clear();
  const analytics = await start(offline);
  for (let number = 0; number < 600; number += 1) analytics.track('Message Sent', { number });
  analytics.track('Last', {});
  await queued('Last');
  await vi.waitFor(async () => expect((await stored('events')).events.length).toBeLessThan(550), 3000);
  await queued('Last');
});
