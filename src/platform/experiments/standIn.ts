import { askLocalServer } from '../localServer';
import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import type { ExperimentService, ExperimentUser } from './types';

const recorder = createRecorder<{ event: string; userId: string }>();
const forced = new Map<string, string>();
let variants: Record<string, unknown> | null = null;
let user: ExperimentUser | null = null;

steerable('experiments', { log: recorder.log });

/** The service names the experiment of a flag after the flag. */
const experimentOf = (flag: string) => `${flag}_experiment`;
const forcedKey = (experiment: string, userId: string) => JSON.stringify([experiment, userId]);

function variation(experiment: string): string | null {
  if (!variants || !user) return null;
  const chosen = forced.get(forcedKey(experiment, user.id)) ?? variants[experiment.replace(/_experiment$/, '')];
  return typeof chosen === 'string' ? chosen : 'control';
}

/** Decides with the variants of the local server, else always "control". */
export const experiments: ExperimentService = {
  async onReady(limitMs) {
    try {
      variants = (await askLocalServer('/stand-in/experiments', limitMs)) ?? {};
      return { success: true };
    } catch (error) {
      return { success: false, reason: error instanceof Error ? error.message : String(error) };
    }
  },
  isReady: () => variants !== null,
  setUser(next) {
    user = next;
  },
  getUser: () => user,
  decide(flag) {
    const variationKey = variation(experimentOf(flag));
    return {
      enabled: variationKey !== null,
      variationKey,
      variables: {},
      flagKey: flag,
      reasons: variationKey === null ? ['The service is not ready or knows no user'] : [],
      user: user ?? { id: '', attributes: {} },
    };
  },
  getVariation: variation,
  setForcedVariation(experiment, userId, chosen) {
    if (chosen === null) forced.delete(forcedKey(experiment, userId));
    else forced.set(forcedKey(experiment, userId), chosen);
  },
  getForcedVariation: (experiment, userId) => forced.get(forcedKey(experiment, userId)) ?? null,
  track: (event, userId) => recorder.add({ event, userId }),
};
