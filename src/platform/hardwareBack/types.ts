import type { Unsubscribe } from '../types';

/**
 * Follows the back button of Android phones and of browsers; the newest handler is asked first. Returning true means "handled".
 * Subscribe while the screen has focus, not while it is mounted.
 */
export type OnHardwareBack = (handler: () => boolean) => Unsubscribe;

/** What the back button does when no handler has taken it. */
export interface BackSteps {
  /** How often the patient can go back from here before leaving the app. */
  count: () => number;
  goBack: () => void;
}
export interface HardwareBackSteps {
  lead: (steps: BackSteps) => void;
  /** To be told after every move within the app. */
  moved: () => void;
}
