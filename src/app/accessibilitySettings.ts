import { PixelRatio } from 'react-native';

import type { StorageValue } from '@/core/storage/definitions';
import { getStorageValue, setStorageValue } from '@/core/storage/storage';
import { device } from '@/platform/device';

type Snapshot = NonNullable<StorageValue<'ACCESSIBILITY_SETTINGS'>>;

/** The device's accessibility settings when they have changed since the last time, else nothing. */
export async function getAccessibilityUpdatedSettings(): Promise<Snapshot | undefined> {
  const { screenReader, reduceMotion, ios } = await device.accessibility();
  const snapshot: Snapshot = {
    A11Y_isScreenReaderEnabled: screenReader,
    A11Y_isReduceMotionEnabled: reduceMotion,
    A11Y_fontScale: PixelRatio.getFontScale(),
    ...(ios && {
      A11Y_isBoldTextEnabled: ios.boldText,
      A11Y_isGrayscaleEnabled: ios.grayscale,
      A11Y_isInvertColorsEnabled: ios.invertColors,
      A11Y_isReduceTransparencyEnabled: ios.reduceTransparency,
    }),
    deviceLanguage: device.localeIdentifier(),
  };
  const stored: Snapshot = (await getStorageValue('ACCESSIBILITY_SETTINGS')) ?? {};
  const names = Object.keys(snapshot) as (keyof Snapshot)[];
  if (names.every(name => snapshot[name] === stored[name])) return undefined;
  await setStorageValue('ACCESSIBILITY_SETTINGS', snapshot);
  return snapshot;
}
