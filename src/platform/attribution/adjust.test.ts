import { Platform } from 'react-native';
import { Adjust, type AdjustConfig } from 'react-native-adjust';

import { attribution } from './adjust';
import type { AttributionRecord } from './types';

type Answer = (id: string | null) => void;

const service = vi.hoisted(() => ({ attributed: undefined as ((record: object) => void) | undefined }));

vi.mock('react-native-adjust', () => ({
  Adjust: { initSdk: vi.fn(), getAdidWithTimeout: vi.fn(), getGoogleAdId: vi.fn(), componentWillUnmount: vi.fn() },
  AdjustConfig: class {
    static EnvironmentProduction = 'production';
    static LogLevelSuppress = 'SUPPRESS';
    constructor(
      readonly appToken: string,
      readonly environment: string,
    ) {}
    setLogLevel() {}
    disableIdfaReading() {}
    setAttributionCallback(callback: (record: object) => void) {
      service.attributed = callback;
    }
  },
}));

const adid = (id: string | null) => vi.mocked(Adjust.getAdidWithTimeout).mockImplementation((_limit, answer: Answer) => answer(id));
const advertisingId = (id: string | null) => vi.mocked(Adjust.getGoogleAdId).mockImplementation((answer: Answer) => answer(id));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.resetAllMocks();
  vi.restoreAllMocks();
});

test('both ids settle within 2 s, also when the service never answers', async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  const asked = Promise.allSettled([attribution.deviceId(), attribution.advertisingId()]);
  await vi.advanceTimersByTimeAsync(2000);
  expect((await asked).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
});

test.each([
  ['android', '38400000-8cf0-11bd-b23e-10b96e40000d', '38400000-8cf0-11bd-b23e-10b96e40000d'],
  ['android', '00000000-0000-0000-0000-000000000000', 'none'],
  ['android', null, 'none'],
  ['ios', '38400000-8cf0-11bd-b23e-10b96e40000d', 'none'],
] as const)('on %s the advertising id %s counts as %s', async (system, given, counts) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  advertisingId(given);
  expect(await attribution.advertisingId().catch(() => 'none')).toBe(counts);
});

test('an attribution is told with the id of the device, and without one when there is none', async () => {
  const told: AttributionRecord[] = [];
  vi.stubGlobal('platformSettings', { ADJUST_APP_TOKEN: 'abc123def456' });
  attribution.start(record => told.push(record));
  expect(vi.mocked(Adjust.initSdk).mock.lastCall?.[0]).toMatchObject({
    appToken: 'abc123def456',
    environment: 'production',
  } as Partial<AdjustConfig>);

  const record = { trackerToken: 't', trackerName: 'n', network: 'Organic', campaign: 'c', adgroup: 'g', creative: 'v' };
  adid('device');
  service.attributed?.({ ...record, jsonResponse: '{}' });
  await vi.advanceTimersByTimeAsync(0);
  adid(null);
  service.attributed?.(record);
  await vi.advanceTimersByTimeAsync(0);
  expect(told).toEqual([{ ...record, adid: 'device' }, record]);
});
