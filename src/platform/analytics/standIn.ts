import { getKept, keep } from '../kept';
import { randomId } from '../randomId';
import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import type { AnalyticsClient } from './types';

type Entry =
  | { call: 'identify'; userId: string; traits: object }
  | { call: 'alias'; newId: string }
  | { call: 'screen' | 'track'; name: string; properties: object }
  | { call: 'reset' };

const recorder = createRecorder<Entry>();

steerable('analytics', { log: recorder.log });

function newId(): string {
  const id = randomId();
  keep('analytics', id);
  return id;
}

export const analytics: AnalyticsClient = {
  anonymousId: () => getKept('analytics') ?? newId(),
  onAnonymousId: () => {}, // it is the stored one at once
  identify: (userId, traits) => recorder.add({ call: 'identify', userId, traits }),
  alias: id => recorder.add({ call: 'alias', newId: id }),
  screen: (name, properties) => recorder.add({ call: 'screen', name, properties }),
  track: (name, properties) => recorder.add({ call: 'track', name, properties }),
  reset() {
    newId();
    recorder.add({ call: 'reset' });
  },
};
