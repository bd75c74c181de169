import type { GestureResponderEvent } from 'react-native';

interface Tap {
  pageX: number;
  pageY: number;
  /** In milliseconds; the clicks of browsers spell it as below. */
  timestamp?: number;
  timeStamp?: number;
  pointerType?: string;
  /** How many clicks in a row a browser counts, for a mouse as its owner has set it. */
  detail?: number;
}

const none = { control: undefined as unknown, x: NaN, y: NaN, at: 0 };
let last = none;

/**
 * Old and painful hands tap twice. What the first tap has brought under the finger must not be pressed by the second one: it would pay
 * once a message has closed, or answer a question unseen. Nobody reads what has come, and presses it, within half a second.
 *
 * To be asked once for every press. A control of several views names itself.
 */
export function isSecondTap({ nativeEvent, currentTarget }: GestureResponderEvent, control: unknown = currentTarget) {
  const { pageX: x, pageY: y, timestamp, timeStamp = 0, pointerType, detail = 1 }: Tap = nativeEvent;
  if (!detail || (!x && !y)) return false; // keys and screen readers press at no place, or in Safari in the middle of the control
  const at = timestamp ?? timeStamp;
  const isSoon = pointerType === 'mouse' ? detail === 2 : at - last.at < 500;
  const isSecond = isSoon && control !== last.control && Math.hypot(x - last.x, y - last.y) < 25;
  if (!isSecond) last = { control, x, y, at };
  return isSecond;
}

/** The next tap is meant, wherever it comes: the last one only brought what to press. */
export function forgetTap() {
  last = none;
}
