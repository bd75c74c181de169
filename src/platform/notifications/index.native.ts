import {
  AndroidImportance,
  dismissAllNotificationsAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';

import type { Notifications } from './types';

const ignore = () => {};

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
