import 'react-native-get-random-values'; // first: the package makes its ids with it

import { createClient, SegmentDestination, type JsonMap } from '@segment/analytics-react-native';

import { attribution } from '../attribution';
import { setting } from '../settings';
import type { AnalyticsClient } from './types';

const client = createClient({
  writeKey: setting('SEGMENT_WRITE_KEY') ?? '',
  debug: false, // else it writes whole events to the phone's log
  trackAppLifecycleEvents: true,
  collectDeviceId: true,
  storePersistorSaveDelay: 0, // a sign-out restarts the app at once, and the next patient must not count as the last one
  autoAddSegmentDestination: false,
});

const mostWaiting = 500;

/**
 * When the very first start is offline, events wait on the phone until the service has told where they belong: some accounts are kept in
 * Europe. The package itself would ask only once, and then send them to America.
 */
class Destination extends SegmentDestination {
  private isKnown = false;

  override update(...change: Parameters<SegmentDestination['update']>) {
    const [{ integrations }] = change;
    if (Object.keys(integrations[this.key] ?? {}).length === 0) return;
    this.isKnown = true;
    super.update(...change);
  }

  override async flush() {
    if (!this.isKnown) await this.analytics?.fetchSettings();
    if (this.isKnown) await super.flush();
    // The whole queue is written again with each event, and some phones block the service for good: only the newest events are kept.
    await this['queuePlugin']['queueStore']?.dispatch((waiting: { events: unknown[] }) =>
      waiting.events.length > mostWaiting ? { events: waiting.events.slice(-mostWaiting) } : waiting,
    );
  }
}
client.add({ plugin: new Destination(), settings: {} }); // without any settings it would drop events

/** The package keeps and repeats what it could not send; no screen has to know. */
const quietly = (call: Promise<unknown>) => void call.catch(() => {});

/** Undefined once the patient has deleted the id. */
const tellAdvertisingId = (id: string | undefined) =>
  client.context.set(context => ({
    ...context,
    device: { ...context.device, advertisingId: id, adTrackingEnabled: id !== undefined },
  }));

// No event waits for the id. What was stored at an earlier start is restored by then and cannot overwrite it.
const advertisingId = attribution.advertisingId().catch(() => undefined);
client.isReady.onChange(() => quietly(advertisingId.then(tellAdvertisingId)));

export const analytics: AnalyticsClient = {
  anonymousId: () => client.userInfo.get().anonymousId,
  onAnonymousId: listener => void client.userInfo.onChange(() => listener()),
  identify: (userId, traits) => quietly(client.identify(userId || undefined, traits as JsonMap)),
  alias: newId => quietly(client.alias(newId)),
  screen: (name, properties) => quietly(client.screen(name, properties as JsonMap)),
  track: (name, properties) => quietly(client.track(name, properties as JsonMap)),
  reset() {
    // Events that still wait for a slow start would otherwise count for the next patient.
    quietly(client['store'].pendingEvents.set([]));
    quietly(client.reset());
  },
};
