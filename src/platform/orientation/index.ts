import { createListeners } from '../listeners';
import { steerable } from '../steer';
import type { Orientation, ScreenOrientation } from './types';

export type { Orientation, ScreenOrientation } from './types';

const turned = createListeners<Orientation>();
let locked: Orientation | undefined;

steerable('orientation', { turn: turned.tell, locked: () => locked });

/** Browsers refuse to lock the screen, and a wide window is not a turned phone. */
export const orientation: ScreenOrientation = {
  lock(to) {
    locked = to;
  },
  onDeviceTurned: turned.add,
};
