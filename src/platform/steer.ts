import type { PermissionName, PermissionStatus } from './permissions/types';
import { setting } from './settings';

/** What the stand-ins start with. A test sets it before the page's own script runs. */
interface Preset {
  permissions: Partial<Record<PermissionName, PermissionStatus>>;
  device: { version?: string; localeIdentifier?: string | null; uses24HourClock?: boolean };
  links: { canOpen?: string[] };
  push: { registered?: boolean };
  store: { canReview?: boolean };
}

declare global {
  var platformPreset: Partial<Preset> | undefined;
  var platform: Record<string, object> | undefined;
}

export const preset = <F extends keyof Preset>(facility: F): Preset[F] | undefined => globalThis.platformPreset?.[facility];

/** Lets tests and developers move a stand-in as `platform.<facility>.<handle>()`, in debug builds only. */
export function steerable(facility: string, handles: object): void {
  if (setting('DEBUG_INFO')) (globalThis.platform ??= {})[facility] = handles;
}
