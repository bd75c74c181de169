import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { experiments as service } from '@/platform/experiments';

import { initErrorReporting, setErrorReportingUser } from '../telemetry/trace';
import { Optimizely } from './experiments';

const decided = () => vi.mocked(analytics.track).mock.calls.filter(([name]) => name === 'Experiment decided');

beforeEach(() => void vi.spyOn(analytics, 'track'));
afterEach(() => {
  vi.restoreAllMocks();
  globalThis.platformSettings = undefined;
});

test('decides only where the experiment runs, and tells each variant once', async () => {
  const decide = () => Optimizely.decideAndGetVariant('invite_a_friend');
  await Optimizely.setUserAttributes({ market: 'SE', userId: 7, createdAt: '2026-01-01T00:00:00.900Z' });
  expect(decide()).toBeUndefined(); // not ready yet
  await Optimizely.initialize();
  expect(decide()).toBeUndefined(); // no market yet

  await Optimizely.setUserAttributes({ market: 'SE', userId: 7, createdAt: '2026-01-01T00:00:00.900Z' });
  expect(service.getUser()).toMatchObject({
    id: '7',
    attributes: { market: 'SE', source: 'patient_native_app', createdAt: 1767225600, appVersion: expect.any(Number) as number },
  });
  expect([decide(), decide()]).toEqual(['control', 'control']);
  await vi.waitFor(() =>
    expect(decided()).toEqual([['Experiment decided', expect.objectContaining({ name: 'invite_a_friend', value: 'control' })]]),
  );

  await Optimizely.setUserAttributes({ market: 'FR' });
  expect(decide()).toBeUndefined();
  expect(decided()).toHaveLength(1);
});

test('a variant that no version knows counts as no decision', async () => {
  await Optimizely.setUserAttributes({ market: 'SE' });
  service.setForcedVariation('invite_a_friend_experiment', service.getUser()!.id, 'variant_9');
  expect(Optimizely.decideAndGetVariant('invite_a_friend')).toBeUndefined();
});

test('a forced variant holds for later users of a debug build until it is given up', async () => {
  const flag = 'premium_heads_up_activity';
  await Optimizely.setUserAttributes({ market: 'SE', userId: 8 });
  await Optimizely.forceDebugVariation(flag, 'variant_1', true);

  await Optimizely.setUserAttributes({ market: 'SE', userId: 9 });
  expect(Optimizely.decideAndGetVariant(flag)).toBe('control');
  globalThis.platformSettings = { DEBUG_INFO: 'true' };
  await Optimizely.setUserAttributes({ market: 'SE', userId: 9 });
  expect(Optimizely.decideAndGetVariant(flag)).toBe('variant_1');

  await Optimizely.setForcedDebugExperiments(true);
  expect(Optimizely.decideAndGetVariant(flag)).toBe('control');
  expect(await Optimizely.isForceDebugExperimentsEnabled()).toBe(false);
});

test('until somebody signs in, experiments and crash reports follow the id that a phone reads after the start', async () => {
  const told = vi.spyOn(analytics, 'onAnonymousId');
  const reported = vi.spyOn(crashReports, 'setUser');
  const users = () => [service.getUser()?.id, reported.mock.lastCall?.[0].id];
  const read = (id: string) => {
    vi.spyOn(analytics, 'anonymousId').mockReturnValue(id);
    told.mock.calls.forEach(([listener]) => listener());
  };
  initErrorReporting();
  await Optimizely.initialize();
  read('stored');
  expect(users()).toEqual(['stored', 'stored']);

  setErrorReportingUser({ id: 7, email: '' });
  await Optimizely.setUserAttributes({ market: 'SE', userId: 7 });
  read('another');
  expect(users()).toEqual(['7', '7']);
});
