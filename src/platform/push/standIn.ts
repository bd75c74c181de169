import { device } from '../device';
import { createListeners } from '../listeners';
import { getKept, keep } from '../kept';
import { preset, steerable } from '../steer';
import type { Push, PushMessage } from './types';

const tokenChanges = createListeners();
const received = createListeners<PushMessage>();
const opened = createListeners<PushMessage>();
const waiting: PushMessage[] = [];
let messages = 0;

/** How many addresses this device has had. */
const tokens = () => Number(getKept('push') ?? 1);
const newToken = () => keep('push', String(tokens() + 1));

const message = (data: Record<string, string> = {}): PushMessage => ({ id: `message-${++messages}`, data });

/** A moment later, so that a listener which is removed at once loses nothing. */
function handOverSoon() {
  setTimeout(() => {
    if (opened.any()) waiting.splice(0).forEach(opened.tell);
  }, 0);
}

steerable('push', {
  deliver: (data?: Record<string, string>) => received.tell(message(data)),
  open(data?: Record<string, string>) {
    waiting.push(message(data));
    handOverSoon();
  },
  changeToken() {
    newToken();
    tokenChanges.tell();
  },
});

/** Messages come only from tests and developers. The token is there so that the device can be registered with the server. */
export const push: Push = {
  isRegistered: async () => preset('push')?.registered ?? false,
  getToken: async () => `stand-in-${await device.uniqueId()}-${tokens()}`,
  deleteToken: async () => newToken(),
  onTokenChange: listener => tokenChanges.add(listener),
  onMessage: received.add,
  onOpened(listener) {
    const stop = opened.add(listener);
    handOverSoon();
    return stop;
  },
};
