import { isSecondTap } from './secondTap';

let hour = 0;
const tap = (control: string, later: number, nativeEvent: object) =>
  isSecondTap({
    currentTarget: control,
    nativeEvent: { pageX: 100, pageY: 100, timestamp: hour * 3_600_000 + later, ...nativeEvent },
  });

test.each([
  ['what has come under the finger', 490, { pageX: 110 }, true],
  ['what has come, once it can have been read', 510, {}, false],
  ['a neighbour', 200, { pageX: 130 }, false],
  ['what has come, with the double click of a slow mouse', 700, { pointerType: 'mouse', detail: 2 }, true],
  ['what comes next, with the third click of a quick mouse', 700, { pointerType: 'mouse', detail: 3 }, false],
  ['what has come, with a quick key', 200, { pageX: 0, pageY: 0 }, false],
  ['what has come, with a quick key in Safari', 200, { detail: 0 }, false],
])('the next press is on %s', (_what, later, nativeEvent, expected) => {
  hour += 1;
  expect(tap('first', 0, {})).toBe(false);
  expect(tap('next', later, nativeEvent)).toBe(expected);
});
