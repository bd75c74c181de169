import { device } from '@/platform/device';
import { experiments as service } from '@/platform/experiments';
import type { Decision } from '@/platform/experiments';
import { setting } from '@/platform/settings';

import { semverToNumber } from '../config/appVersion';
import type { Market } from '../config/markets';
import { WrappedError } from '../errors';
import { formatSchemaError } from '../storage/formatSchemaError';
import { getStorageValue, removeStorageValue, updateStorageValue } from '../storage/storage';
import analytics, { AnalyticEvents } from '../telemetry/analytics';
import type { ExperimentTracker } from '../telemetry/analytics';
import { reportError, trace } from '../telemetry/trace';
import { Experiments, MarketFlags } from './definitions';
import type { ExperimentDecision, ExperimentFlag, Variant } from './definitions';

const readyWithinMs = 5000;

export class OptimizelyError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('OptimizelyError', message, cause);
  }
}

type Attributes = Record<string, unknown>;
const currentUser = () => service.getUser() ?? { id: '', attributes: {} };
const experimentOf = (flag: ExperimentFlag) => `${flag}_experiment`;
const flags = Object.keys(Experiments) as ExperimentFlag[];

/** Hands event and screen names to the experiment service, which measures the variants by them. */
export class OptimizelyTracker implements ExperimentTracker {
  private readonly market: Market;

  constructor(market: Market) {
    this.market = market;
  }

  track(name: string) {
    if (!service.isReady() || MarketFlags[this.market].length === 0) return;
    const anonymousId = analytics.anonymousId();
    const { id } = currentUser();
    service.track(name, anonymousId);
    if (id && id !== anonymousId) service.track(name, id);
  }
}

function appVersionNumber() {
  try {
    return semverToNumber(device.version);
  } catch (error) {
    trace('optimizely', `version ${device.version} is no number`, 'info', { error });
    return 0;
  }
}

/** The start does not wait for this: until the service is ready nothing is decided. */
async function initialize(): Promise<void> {
  const firstId = analytics.anonymousId();
  service.setUser({ id: firstId, attributes: { appVersion: appVersionNumber() } });
  analytics.onAnonymousId(() => {
    const { id, attributes } = currentUser();
    if (id === firstId) service.setUser({ id: analytics.anonymousId(), attributes }); // nobody has signed in yet
  });
  const { success, reason } = await service.onReady(readyWithinMs);
  if (success) await setForcedDebugExperiments();
  else reportError(new OptimizelyError('failed to load optimizely', reason), 'warn');
}

interface UserAttributes {
  market: Market;
  userId?: number;
  /** Time of creation as the user record has it. */
  createdAt?: string;
  source?: string;
}

async function setUserAttributes({ market, userId, createdAt, source = 'patient_native_app' }: UserAttributes): Promise<void> {
  const { id, attributes } = currentUser();
  service.setUser({
    id: userId === undefined ? id : String(userId),
    attributes: { ...attributes, ...(createdAt && { createdAt: Math.floor(Date.parse(createdAt) / 1000) }), market, source },
  });
  analytics.setOptimizelyTracker(new OptimizelyTracker(market));
  await setForcedDebugExperiments();
}

function decide<F extends ExperimentFlag>(flag: F, attributes?: Attributes): ExperimentDecision<F> | undefined {
  const { market } = currentUser().attributes;
  if (!MarketFlags[market as Market]?.includes(flag)) return undefined;
  const decision = service.isReady() ? doDecide(flag, attributes) : undefined;
  trace('optimizely', 'Decided experiment', 'info', { flag, variant: decision?.variant });
  return decision;
}

/** Asks the service without looking at the market. The attributes stay with the user. */
function doDecide<F extends ExperimentFlag>(flag: F, attributes?: Attributes): ExperimentDecision<F> | undefined {
  const user = currentUser();
  service.setUser({ id: user.id, attributes: { ...user.attributes, ...attributes } });
  const decision = service.decide(flag);

  if (!decision.enabled || !decision.variationKey) {
    if (decision.reasons.length > 0) {
      const { flagKey: name, variationKey: value, reasons } = decision;
      analytics.track(AnalyticEvents.EXPERIMENT.ERROR, { name, value, userAttributes: decision.user.attributes, reasons });
    }
    return undefined;
  }
  const { variationKey: variant, variables } = decision;
  const parsed = Experiments[flag].safeParse({ variant, variables, userId: decision.user.id });
  if (!parsed.success) {
    reportError(new OptimizelyError(`failed to parse optimizely decision, \n${formatSchemaError(parsed.error)}`, parsed.error));
    return undefined;
  }
  void trackExperimentDecided(decision).catch(() => {}); // the storage has reported it; the decision stands
  return parsed.data as ExperimentDecision<F>;
}

/** Tells analytics once which variant the patient got. */
async function trackExperimentDecided({ flagKey: name, variationKey: value, user }: Decision): Promise<void> {
  const pair = `${name}_${value ?? ''}`;
  let isNew = false;
  await updateStorageValue('DECIDED_EXPERIMENTS', (decided = []) => {
    isNew = !decided.includes(pair);
    return isNew ? [...decided, pair] : decided;
  });
  if (isNew) analytics.track(AnalyticEvents.EXPERIMENT.DECIDED, { name, value, userAttributes: user.attributes });
}

const getVariation = (flag: ExperimentFlag) => service.getVariation(experimentOf(flag)) ?? undefined;

/** Makes the service decide for a variant, or freely again without one. Persisted, it holds after the next start too. */
async function forceDebugVariation(flag: ExperimentFlag, variant: Variant | undefined, persist: boolean): Promise<void> {
  const { id } = currentUser();
  if (!id) return;
  service.setForcedVariation(experimentOf(flag), id, variant ?? null);
  if (persist && variant) await updateStorageValue('FORCED_EXPERIMENTS', forced => ({ ...forced, [flag]: { variant } }));
}

const isForceDebugExperimentsEnabled = async () =>
  setting('DEBUG_INFO') === 'true' && (await getStorageValue('FORCED_EXPERIMENTS')) !== undefined;

/** Applies the variants that a developer has forced, or gives them up. */
async function setForcedDebugExperiments(clear = false): Promise<void> {
  if (!(await isForceDebugExperimentsEnabled())) return;
  const forced = (await getStorageValue('FORCED_EXPERIMENTS')) ?? {};
  await Promise.all(
    flags.filter(flag => forced[flag]).map(flag => forceDebugVariation(flag, clear ? undefined : forced[flag]?.variant, false)),
  );
  if (clear) await removeStorageValue('FORCED_EXPERIMENTS');
}

/** The client of the experiment service. */
export const Optimizely = {
  initialize,
  setUserAttributes,
  decideAndGetVariant: <F extends ExperimentFlag>(flag: F, attributes?: Attributes): Variant<F> | undefined =>
    decide(flag, attributes)?.variant,
  decideAndGetVariables: (flag: ExperimentFlag, attributes?: Attributes) => decide(flag, attributes)?.variables,
  decide,
  doDecide,
  track: (event: string, userId: string) => service.track(event, userId),
  trackExperimentDecided,
  isReady: () => service.isReady(),
  getForcedDebugVariation: (flag: ExperimentFlag) => service.getForcedVariation(experimentOf(flag), currentUser().id) ?? undefined,
  getCurrentVariations: (market: Market) => MarketFlags[market].map(flag => [flag, getVariation(flag)] as const),
  getVariation,
  forceDebugVariation,
  isForceDebugExperimentsEnabled,
  setForcedDebugExperiments,
};
