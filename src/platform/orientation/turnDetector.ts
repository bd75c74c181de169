import type { Orientation } from './types';

/** Half a second in the new position, so that a shake turns nothing. */
const steadyMs = 500;
/** Share of gravity along an edge of the device: about 45 degrees of tilt. A device that lies flat stays below it. */
const clearTilt = 0.7;

function heldAs(x: number, y: number): Orientation | undefined {
  if (y < -clearTilt) return 'portrait';
  if (x < -clearTilt) return 'landscape-left';
  if (x > clearTilt) return 'landscape-right';
  return undefined;
}

/** Takes gravity along the width (x) and the height (y) of the device; an upright device has y = -1. */
export function createTurnDetector(report: (to: Orientation) => void) {
  let reported: Orientation | undefined;
  let candidate: Orientation | undefined;
  let since = 0;
  return (x: number, y: number, now: number): void => {
    const held = heldAs(x, y);
    if (held !== candidate) {
      candidate = held;
      since = now;
    }
    if (!held || held === reported || now - since < steadyMs) return;
    reported = held;
    report(held);
  };
}
