import type { Unsubscribe } from '../types';

/**
 * Follows the back button of Android phones; the newest handler is asked first. Returning true means "handled".
 * Subscribe while the screen has focus, not while it is mounted.
 */
export type OnHardwareBack = (handler: () => boolean) => Unsubscribe;
