import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import type { CustomerMessaging } from './types';

type Entry =
  | { call: 'changeUser'; id: string }
  | { call: 'setPushSubscription'; state: string }
  | { call: 'logEvent'; name: string; properties?: Record<string, string | number> };

const recorder = createRecorder<Entry>();

steerable('customerMessaging', { log: recorder.log });

/** Here a customer of a messaging service adds its package; its licence keeps it from being a dependency. */
export const customerMessaging: CustomerMessaging = {
  changeUser: id => recorder.add({ call: 'changeUser', id }),
  setPushSubscription: state => recorder.add({ call: 'setPushSubscription', state }),
  logEvent: (name, properties) => recorder.add({ call: 'logEvent', name, properties }),
};
