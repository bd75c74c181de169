import type { Unsubscribe } from '../types';

export type Orientation = 'portrait' | 'landscape-left' | 'landscape-right';

export interface ScreenOrientation {
  lock(to: Orientation): void;
  /** How the device is held, also while the screen is locked. Subscribe only while the screen has focus. */
  onDeviceTurned(listener: (to: Orientation) => void): Unsubscribe;
}
