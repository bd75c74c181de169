import {
  AndroidImportance,
  dismissAllNotificationsAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationChannelGroupAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';

import { device } from '../device';
import '../push'; // its background handler must be there as soon as the script runs, also without a screen
import type { Notifications } from './types';

const ignore = () => {};

const words: Record<string, string> = { sv: 'Samtal', fr: 'Appels', es: 'Llamadas' };
const voiceChannels = {
  'notification-channel-high-importance': AndroidImportance.HIGH,
  'notification-channel-normal-importance': AndroidImportance.DEFAULT,
  'notification-channel-low-importance': AndroidImportance.LOW,
};

/** At every start the package for voice calls names its channels after its maker, and the phone's settings list these names. */
function renameVoiceChannels() {
  const name = words[device.localeIdentifier()?.slice(0, 2) ?? ''] ?? 'Calls';
  setNotificationChannelGroupAsync('notification-group', { name: device.applicationName }).catch(ignore);
  for (const [id, importance] of Object.entries(voiceChannels)) setNotificationChannelAsync(id, { name, importance }).catch(ignore);
}

if (Platform.OS === 'android') renameVoiceChannels();

export const notifications: Notifications = {
  start() {
    // While the app is in front it tells the patient itself.
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        shouldShowList: false,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
  },
  async createCallChannel({ id, name, sound }) {
    if (Platform.OS !== 'android') return;
    await setNotificationChannelAsync(id, {
      name,
      sound,
      importance: AndroidImportance.HIGH,
      enableVibrate: true,
      vibrationPattern: [0, 500, 500, 500],
    });
  },
  clearDelivered: () => void dismissAllNotificationsAsync().catch(ignore),
  setBadge: count => void setBadgeCountAsync(count).catch(ignore),
};
