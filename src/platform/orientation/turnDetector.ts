import type { Orientation } from './types';

/** Half a second in the new position, so that a shake turns nothing. */
const steadyMs = 500;
/** Share of gravity along an edge of the device: about 45 degrees of tilt. */
const clearTilt = 0.7;
/** About 20 degrees. Between the two nothing is clear. */
const flatTilt = 0.35;

function heldAs(x: number, y: number): Orientation | 'flat' | undefined {
  if (y < -clearTilt) return 'portrait';
  if (x < -clearTilt) return 'landscape-left';
  if (x > clearTilt) return 'landscape-right';
  return Math.hypot(x, y) < flatTilt ? 'flat' : undefined;
}

/**
 * Takes gravity along the width (x) and the height (y) of the device; an upright device has y = -1. One that is picked up counts as turned,
 * also into its last position: a button may have turned the screen meanwhile.
 */
export function createTurnDetector(report: (to: Orientation) => void) {
  let last: ReturnType<typeof heldAs>;
  let candidate: ReturnType<typeof heldAs>;
  let since = 0;
  return (x: number, y: number, now: number): void => {
    const held = heldAs(x, y);
    if (held !== candidate) {
      candidate = held;
      since = now;
    }
    if (!held || held === last || now - since < steadyMs) return;
    last = held;
    if (held !== 'flat') report(held);
  };
}
