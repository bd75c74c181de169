import * as ExpoUpdates from 'expo-updates';
import { AppState, DevSettings } from 'react-native';

import { device } from '../device';
import { manifest } from '../manifest';
import { runningCall } from '../runningCall';
import type { Updates } from './types';

let started = false;
let newerWaiting = false;

async function look() {
  try {
    if (!(await ExpoUpdates.checkForUpdateAsync()).isAvailable) return;
    const { isNew } = await ExpoUpdates.fetchUpdateAsync();
    newerWaiting ||= isNew;
  } catch {
    // the next return to the app tries again
  }
}

/**
 * Without the script a call would go on unseen, and the caller would still hear the patient. The phone's own half takes a moment to end it.
 */
async function leaveCall() {
  const leave = runningCall.get();
  if (!leave) return;
  leave();
  await new Promise(resolve => setTimeout(resolve, 200));
}

export const updates: Updates = {
  start() {
    if (started || __DEV__ || !ExpoUpdates.isEnabled) return;
    started = true;
    AppState.addEventListener('change', state => {
      if (state === 'active') void look();
    });
  },
  async restart() {
    await leaveCall();
    if (__DEV__) DevSettings.reload();
    else await ExpoUpdates.reloadAsync();
  },
  async current() {
    if (!ExpoUpdates.isEnabled || ExpoUpdates.isEmbeddedLaunch || !ExpoUpdates.updateId) return null;
    const label = manifest().extra?.label;
    return { appVersion: device.version, label: typeof label === 'string' ? label : ExpoUpdates.updateId, newerWaiting };
  },
};
