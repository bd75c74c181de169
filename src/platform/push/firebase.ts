import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { getPermissionsAsync } from 'expo-notifications';
import { Platform } from 'react-native';

import { createListeners } from '../listeners';
import { protectedStore } from '../protectedStore';
import type { Push, PushMessage } from './types';

const messaging = getMessaging();
const opened = createListeners<PushMessage>();
const waiting: PushMessage[] = [];

// Phones report a message again that was opened long ago, after each restart of the script, also the one after a sign-out. So the ids of
// the last ones are kept longer than both. They say nothing about the patient.
const openedKey = 'platform.push.opened';
const remembered = 20;
let openedIds: Promise<string[]> | undefined;
const readOpenedIds = async () => (await protectedStore.get(openedKey))?.split(' ') ?? [];

const isText = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';
const plain = ({ messageId, data = {} }: RemoteMessage): PushMessage => ({
  id: messageId ?? '',
  data: Object.fromEntries(Object.entries(data).filter(isText)),
});

function handOver(ids: string[]) {
  if (!opened.any()) return;
  const fresh = waiting.splice(0).filter(({ id }) => {
    if (id && ids.includes(id)) return false; // iPhones also report one tap in two ways
    ids.push(id);
    return true;
  });
  if (!fresh.length) return;
  protectedStore.set(openedKey, ids.slice(-remembered).join(' ')).catch(() => {}); // then it counts until the script ends
  fresh.forEach(opened.tell);
}

/** Hands over a moment later, so that a listener which is removed at once loses nothing. */
function take(message: RemoteMessage | null) {
  if (message) waiting.push(plain(message));
  void (openedIds ??= readOpenedIds()).then(ids => setTimeout(() => handOver(ids), 0));
}

setBackgroundMessageHandler(messaging, async () => {}); // the phone alone shows what comes while the app is behind
onNotificationOpenedApp(messaging, take);

/** After a sign-out Firebase may make a new address at once. It is for the next patient, so nobody is told of it. */
let isGivenUp = false;

export const push: Push = {
  // iPhones hand over only messages that they may show. The package's own answer stays "no" during the whole first run.
  isRegistered: async () => Platform.OS === 'android' || (await getPermissionsAsync()).granted,
  getToken() {
    isGivenUp = false;
    return getToken(messaging);
  },
  async deleteToken() {
    isGivenUp = true;
    await deleteToken(messaging);
  },
  onTokenChange: listener => onTokenRefresh(messaging, () => isGivenUp || listener()),
  onMessage: listener => onMessage(messaging, message => listener(plain(message))),
  onOpened(listener) {
    const stop = opened.add(listener);
    // Asked each time: on Android the script may have run long before the tap that launched the app.
    getInitialNotification(messaging).then(take, () => take(null));
    return stop;
  },
};
