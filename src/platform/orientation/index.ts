import { createListeners } from '../listeners';
import { steerable } from '../steer';
import type { Orientation, ScreenOrientation } from './types';

const turned = createListeners<Orientation>();
let locked: Orientation | undefined;

steerable('orientation', { turn: turned.tell, locked: () => locked });

/** A low, wide window on a touch screen is a phone on its side. On a desktop it is only a window. */
const onItsSide = '(pointer: coarse) and (min-aspect-ratio: 3/2) and (max-height: 500px)';

/** Browsers refuse to lock the screen: the page turns with the phone. */
export const orientation: ScreenOrientation = {
  lock(to) {
    locked = to;
  },
  onDeviceTurned(listener) {
    const side = matchMedia(onItsSide);
    const tell = () => listener(side.matches ? 'landscape-left' : 'portrait');
    if (side.matches) tell();
    side.addEventListener('change', tell);
    const stop = turned.add(listener);
    return () => {
      stop();
      side.removeEventListener('change', tell);
    };
  },
};
