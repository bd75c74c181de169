export type PermissionName = 'notifications' | 'camera' | 'microphone';
/**
 * "denied": the system may still ask; "blocked": only the system settings help; "unavailable": nothing does, as for notifications in an
 * iPhone's browser tab.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  /** Never asks the patient anything. */
  check(names: PermissionName[]): Promise<PermissionStatus[]>;
  /** One question after the other; the answers come in the order of the names. */
  request(names: PermissionName[]): Promise<PermissionStatus[]>;
}
