import type { EventDispatcher } from '@optimizely/optimizely-sdk';

import type { ExperimentService } from './types';

interface Batch {
  visitors: { visitor_id: string }[];
}

const service = vi.hoisted(() => ({ datafile: undefined as string | undefined, batches: [] as Batch[] }));

// The package itself decides here; only its connection is played.
vi.mock('@optimizely/optimizely-sdk', async () => {
  const real = await vi.importActual<typeof import('@optimizely/optimizely-sdk')>('@optimizely/optimizely-sdk/node');
  const eventDispatcher: EventDispatcher = {
    async dispatchEvent({ params }) {
      service.batches.push(params as Batch);
      return { statusCode: 200 };
    },
  };
  return {
    ...real,
    createPollingProjectConfigManager: () => real.createStaticProjectConfigManager({ datafile: service.datafile ?? '' }),
    createBatchEventProcessor: (options: object) => real.createBatchEventProcessor({ ...options, eventDispatcher }),
  };
});
vi.mock('react-native-get-random-values', () => ({}));

const variation = (id: string, key: string) => ({ id, key, featureEnabled: true, variables: [] });
const experiment = {
  id: '11',
  key: 'invite_a_friend_experiment',
  status: 'Running',
  layerId: '1',
  audienceIds: [],
  forcedVariations: {},
  variations: [variation('21', 'control'), variation('22', 'variant_1')],
  trafficAllocation: [{ entityId: '21', endOfRange: 10000 }],
};
const project = {
  version: '4',
  revision: '1',
  projectId: '1',
  accountId: '1',
  rollouts: [],
  groups: [],
  audiences: [],
  attributes: [],
  experiments: [experiment],
  featureFlags: [{ id: '31', key: 'invite_a_friend', rolloutId: '', experimentIds: ['11'], variables: [] }],
  events: [{ id: '41', key: 'Message Sent', experimentIds: ['11'] }],
};

async function start(datafile?: object): Promise<ExperimentService> {
  vi.resetModules();
  service.datafile = datafile && JSON.stringify(datafile);
  return (await import('./optimizely')).experiments;
}

test('a service that fails is told as a reason, and decides nothing', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const experiments = await start();
  expect(await experiments.onReady(50)).toEqual({ success: false, reason: expect.any(String) as string });
  expect(experiments.isReady()).toBe(false);
  expect(experiments.decide('invite_a_friend')).toMatchObject({ enabled: false, variationKey: null });
});

test('decides for the user it was given, and a forced variation wins until it is taken back', async () => {
  const experiments = await start(project);
  expect(await experiments.onReady(50)).toEqual({ success: true });
  expect(experiments.isReady()).toBe(true);

  experiments.setUser({ id: '7', attributes: { market: 'SE', extra: undefined } });
  const decided = () => experiments.decide('invite_a_friend');
  expect(decided()).toMatchObject({ enabled: true, variationKey: 'control', reasons: [], user: { id: '7', attributes: { market: 'SE' } } });
  experiments.setForcedVariation('invite_a_friend_experiment', '7', 'variant_1');
  expect([decided().variationKey, experiments.getVariation('invite_a_friend_experiment')]).toEqual(['variant_1', 'variant_1']);
  experiments.setForcedVariation('invite_a_friend_experiment', '7', null);
  expect(decided().variationKey).toBe('control');

  experiments.track('Message Sent', 'anonymous');
  await vi.waitFor(
    () =>
      expect(service.batches.flatMap(({ visitors }) => visitors.map(visitor => visitor.visitor_id))).toEqual(['7', '7', '7', 'anonymous']),
    3000,
  );
});
