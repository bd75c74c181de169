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
 * Whether a press is the second half of a double tap that began on another control. Patients often tap twice, and the second tap could
 * pay, or answer a question that they have not seen: nobody reads and presses something new within half a second.
 *
 * Call it once for every press. The parts of one control pass the same `control`.
 */
export function isSecondTap({ nativeEvent, currentTarget }: { nativeEvent?: Tap; currentTarget: unknown }, control = currentTarget) {
  if (!nativeEvent) return false; // a key on a tab, which browsers report by a plain event
  const { pageX: x, pageY: y, timestamp, timeStamp = 0, pointerType, detail = 1 } = nativeEvent;
  if (!detail || (!x && !y)) return false; // pressed by a key or a screen reader: there is no position, or in Safari no count
  const at = timestamp ?? timeStamp;
  const isSoon = pointerType === 'mouse' ? detail === 2 : at - last.at < 500;
  const isSecond = isSoon && control !== last.control && Math.hypot(x - last.x, y - last.y) < 25;
  if (!isSecond) last = { control, x, y, at };
  return isSecond;
}

/** Lets the next tap count, also at the same place. For a tap that only shows the buttons to press. */
export function forgetTap() {
  last = none;
}
