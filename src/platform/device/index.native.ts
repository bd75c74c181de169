import * as Application from 'expo-application';
import { getCalendars, getLocales } from 'expo-localization';
import { AccessibilityInfo, Platform } from 'react-native';

import { protectedStore } from '../protectedStore';
import { randomId } from '../randomId';
import type { Device } from './types';

const uniqueIdKey = 'platform.device';

/** The toolkit's own marks; the type of the browser's `performance` lacks them. */
type StartMarks = { rnStartupTiming?: { startTime?: number } };

async function keptRandomId(): Promise<string> {
  const known = await protectedStore.get(uniqueIdKey);
  if (known) return known;
  const id = randomId();
  await protectedStore.set(uniqueIdKey, id);
  return id;
}

async function iosAccessibility() {
  const [boldText, grayscale, invertColors, reduceTransparency] = await Promise.all([
    AccessibilityInfo.isBoldTextEnabled(),
    AccessibilityInfo.isGrayscaleEnabled(),
    AccessibilityInfo.isInvertColorsEnabled(),
    AccessibilityInfo.isReduceTransparencyEnabled(),
  ]);
  return { boldText, grayscale, invertColors, reduceTransparency };
}

export const device: Device = {
  version: Application.nativeApplicationVersion ?? '0.0.0',
  buildNumber: Application.nativeBuildVersion ?? '0',
  applicationName: Application.applicationName ?? 'Korvana',
  localeIdentifier() {
    try {
      const locale = getLocales()[0];
      if (!locale?.languageCode) return null;
      const region = locale.regionCode ?? locale.languageRegionCode;
      return region ? `${locale.languageCode}_${region}` : locale.languageCode;
    } catch {
      return null;
    }
  },
  uses24HourClock: () => getCalendars()[0]?.uses24hourClock ?? true,
  async uniqueId() {
    const given = Platform.OS === 'android' ? Application.getAndroidId() : await Application.getIosIdForVendorAsync();
    return given || keptRandomId();
  },
  msSinceStart: () => performance.now() - ((performance as StartMarks).rnStartupTiming?.startTime ?? 0),
  async accessibility() {
    const [screenReader, reduceMotion, ios] = await Promise.all([
      AccessibilityInfo.isScreenReaderEnabled(),
      AccessibilityInfo.isReduceMotionEnabled(),
      Platform.OS === 'ios' ? iosAccessibility() : undefined,
    ]);
    return { screenReader, reduceMotion, ios };
  },
};
