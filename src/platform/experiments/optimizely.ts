import 'react-native-get-random-values'; // first: the package makes its ids with it

import {
  createBatchEventProcessor,
  createInstance,
  createLogger,
  createPollingProjectConfigManager,
  ERROR,
  NOTIFICATION_TYPES,
  type UserAttributes,
} from '@optimizely/optimizely-sdk';

import { setting } from '../settings';
import type { ExperimentService, ExperimentUser } from './types';

const client = createInstance({
  // Fetched once a run: nothing changes under a patient's hands.
  projectConfigManager: createPollingProjectConfigManager({ sdkKey: setting('OPTIMIZELY_SDK_KEY') ?? '', autoUpdate: false }),
  eventProcessor: createBatchEventProcessor({ batchSize: 10, flushInterval: 1000 }),
  logger: createLogger({ level: ERROR }),
});

let isReady = false;
// The experiments may also come after the app has stopped waiting for them.
client.notificationCenter.addNotificationListener(NOTIFICATION_TYPES.OPTIMIZELY_CONFIG_UPDATE, () => {
  isReady = true;
});

/** The package keeps none. */
let user: ExperimentUser | null = null;

/** The package refuses a user with an attribute that has no value. */
const attributes = () =>
  Object.fromEntries(Object.entries(user?.attributes ?? {}).filter(([, value]) => value !== undefined)) as UserAttributes;

export const experiments: ExperimentService = {
  async onReady(limitMs) {
    try {
      await client.onReady({ timeout: limitMs });
      isReady = true;
      return { success: true };
    } catch (error) {
      return { success: false, reason: error instanceof Error ? error.message : String(error) };
    }
  },
  isReady: () => isReady,
  setUser(next) {
    user = next;
  },
  getUser: () => user,
  decide(flag) {
    const { enabled, variationKey, variables, flagKey, reasons, userContext } = client
      .createUserContext(user?.id ?? '', attributes())
      .decide(flag);
    const decidedFor = { id: userContext.getUserId(), attributes: userContext.getAttributes() };
    return { enabled, variationKey, variables, flagKey, reasons, user: decidedFor };
  },
  getVariation: experiment => (isReady && user ? client.getVariation(experiment, user.id, attributes()) : null),
  setForcedVariation: (experiment, userId, variation) => void client.setForcedVariation(experiment, userId, variation),
  getForcedVariation: (experiment, userId) => client.getForcedVariation(experiment, userId),
  track: (event, userId) => client.track(event, userId, attributes()),
};
