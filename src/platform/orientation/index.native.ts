import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { Accelerometer } from 'expo-sensors';
import { Platform } from 'react-native';

import { createListeners } from '../listeners';
import { createTurnDetector } from './turnDetector';
import type { Orientation, ScreenOrientation } from './types';

// The package names the side of the picture, we name the side to which the top of the phone points: the two are opposite.
const locks: Record<Orientation, OrientationLock> = {
  portrait: OrientationLock.PORTRAIT_UP,
  'landscape-left': OrientationLock.LANDSCAPE_RIGHT,
  'landscape-right': OrientationLock.LANDSCAPE_LEFT,
};

/** Android reports the axes with the opposite sign. */
const sign = Platform.OS === 'android' ? -1 : 1;

const turned = createListeners<Orientation>();
let measuring: { remove(): void } | undefined;

function measure() {
  const detect = createTurnDetector(turned.tell);
  Accelerometer.setUpdateInterval(200);
  measuring = Accelerometer.addListener(({ x, y }) => detect(sign * x, sign * y, Date.now()));
}

/** The screen itself stands still while it is locked, so that how the device is held comes from its accelerometer. */
export const orientation: ScreenOrientation = {
  lock: to => void lockAsync(locks[to]).catch(() => {}),
  onDeviceTurned(listener) {
    const stop = turned.add(listener);
    if (!measuring) measure();
    return () => {
      stop();
      if (turned.any()) return;
      measuring?.remove();
      measuring = undefined;
    };
  },
};
