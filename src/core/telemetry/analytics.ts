import { analytics } from '@/platform/analytics';
import { ActivityTypeForLegacyTracking } from './activityTypeNames';
import { AnalyticEvents } from './analyticEvents';
import { redact } from './redact';
import { trace } from './trace';

export { AnalyticEvents } from './analyticEvents';
export { AnalyticScreens } from './analyticScreens';

type Properties = Record<string, unknown>;

/** Forwards event names to the experiment service. */
export interface ExperimentTracker {
  track(name: string): Promise<void> | void;
}

export interface ExceptionProps {
  name: string | null;
  message: string | null;
  expected: number | null;
  status: number | null;
  isTransient: boolean | null;
}

const deepestCause = 5;
/** Contact details, and what patients write about themselves: for the analytics service alone, not for crash reports. */
const personal = ['email', 'phoneNumber', 'firstName', 'lastName', 'zip_code', 'zipCode', 'why', 'comment', 'otherText'];

const traceable = (properties: Properties) => Object.fromEntries(Object.entries(properties).filter(([name]) => !personal.includes(name)));

let experimentTracker: ExperimentTracker | undefined;

/** The outermost error wins field by field; its causes fill the gaps. */
export function getExceptionProps(error: unknown, depth = 0): ExceptionProps {
  const own: Record<string, unknown> = typeof error === 'object' && error !== null ? (error as Record<string, unknown>) : {};
  const fallback: ExceptionProps =
    own.cause instanceof Error && depth < deepestCause
      ? getExceptionProps(own.cause, depth + 1)
      : { name: null, message: null, expected: null, status: null, isTransient: null };
  return {
    name: typeof own.name === 'string' ? own.name : fallback.name,
    message: typeof own.message === 'string' ? own.message : fallback.message,
    expected: typeof own.expected === 'number' ? own.expected : fallback.expected,
    status: typeof own.status === 'number' ? own.status : fallback.status,
    isTransient: typeof own.isTransient === 'boolean' ? own.isTransient : fallback.isTransient,
  };
}

function forwardToExperiments(name: string) {
  // A failing experiment must never reach the screen that told what the patient did.
  void Promise.resolve(experimentTracker?.track(name)).catch(() => {});
}

function track(name: string, properties?: Properties) {
  trace('analytics', `track ${name}`, 'info', properties && traceable(properties));
  analytics.track(name, { ...redact(properties), platform: 'mobile-app' });
  forwardToExperiments(name);
}

function screen(name: string, properties?: Properties) {
  trace('analytics', `screen ${name}`, 'debug', properties && traceable(properties));
  analytics.screen(name, { ...redact(properties), platform: 'mobile-app' });
  forwardToExperiments(name);
}

function identify(userId: string, traits: Properties) {
  trace('analytics', `identify ${userId || null}`, 'info', traceable(traits));
  analytics.identify(userId, traits);
}

function trackActivityViewed(activity: { id: number; type: string }, properties?: Properties) {
  const activity_type = ActivityTypeForLegacyTracking[activity.type] ?? activity.type;
  track(AnalyticEvents.ACTIVITY.VIEWED, { activity_id: activity.id, activity_type, ...properties });
}

function trackAppError(error: unknown, type: 'Unauthorized' | 'Generic' | 'Fatal') {
  track(AnalyticEvents.APP_ERROR, { type, ...getExceptionProps(error) });
}

/** Tells the analytics service what the patient does. */
export default {
  anonymousId: () => analytics.anonymousId(),
  onAnonymousId: (listener: () => void) => analytics.onAnonymousId(listener),
  alias: (newId: string) => analytics.alias(newId),
  /** The whole profile, too often sent to leave a breadcrumb. */
  identifyWithUpdatedUserAttr: (userId: string, traits: Properties) => analytics.identify(userId, traits),
  identify,
  reset: () => analytics.reset(),
  screen,
  track,
  setOptimizelyTracker(tracker: ExperimentTracker) {
    experimentTracker = tracker;
  },
  trackActivityViewed,
  trackAppError,
};
