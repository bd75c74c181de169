import { getKept, keep } from '../kept';
import { manifest } from '../manifest';
import { randomId } from '../randomId';
import { preset } from '../steer';
import type { Device } from './types';

export const device: Device = {
  get version() {
    return preset('device')?.version ?? manifest().version ?? '0.0.0';
  },
  get buildNumber() {
    const { buildNumber } = manifest().extra ?? {};
    return typeof buildNumber === 'string' ? buildNumber : '1';
  },
  get applicationName() {
    return manifest().name ?? 'Korvana';
  },
  localeIdentifier() {
    const wanted = preset('device')?.localeIdentifier;
    if (wanted !== undefined) return wanted;
    try {
      const { language, region } = new Intl.Locale(navigator.language);
      return region ? `${language}_${region}` : language;
    } catch {
      return null;
    }
  },
  uses24HourClock: () =>
    preset('device')?.uses24HourClock ??
    new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hourCycle?.startsWith('h2') ??
    true,
  async uniqueId() {
    const known = getKept('device');
    if (known) return known;
    const id = randomId();
    keep('device', id);
    return id;
  },
  msSinceStart: () => performance.now(),
  accessibility: async () => ({ screenReader: false, reduceMotion: matchMedia('(prefers-reduced-motion: reduce)').matches }),
};
