import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { blue, dark_blue, orange, red } from '../tokens/colors';

const skin = '#F3C7AB';
const shirt = blue._80;
const trousers = dark_blue._70;
const hair = dark_blue._50;
const shoe = orange._80;

/** A rounded stroke: its way on a square of 42, its width and its colour. A closed one is filled. */
type Stroke = readonly [way: string, width: number, colour: string];

/** A part of the body, with a mark where it hurts. */
function picture(strokes: readonly Stroke[], x: number, y: number) {
  return function JointPicture(props: SvgProps) {
    return (
      <Svg width={42} height={42} viewBox="0 0 42 42" fill="none" strokeLinecap="round" strokeLinejoin="round" aria-hidden {...props}>
        {strokes.map(([way, width, colour]) => (
          <Path key={way} d={way} stroke={colour} strokeWidth={width} fill={way.endsWith('Z') ? colour : 'none'} />
        ))}
        <Circle cx={x} cy={y} r={6.5} fill={red._100} fillOpacity={0.3} />
        <Circle cx={x} cy={y} r={3.3} fill={red._100} />
      </Svg>
    );
  };
}

export const jointPictures = {
  hip: picture(
    [
      ['M15.5 9h11l-1 8h-9Z', 7, shirt],
      ['M16 22h10', 11, trousers],
      ['M15 23 13.5 34.5', 10, trousers],
      ['M27 23 28.5 34.5', 10, trousers],
    ],
    29.5,
    21.5,
  ),
  knee: picture(
    [
      ['M9 16.5 26 15.5', 12, trousers],
      ['M26.5 17 23.5 32', 8.5, skin],
      ['M23.5 36h6', 5.5, shoe],
    ],
    27.5,
    16,
  ),
  lower_back: picture(
    [
      ['M21 5v6', 7, skin],
      ['M12.5 15 8.5 28', 5.5, shirt],
      ['M29.5 15 33.5 28', 5.5, shirt],
      ['M16 14h10l-1.5 14h-7Z', 7, shirt],
      ['M16.5 34h9', 9.5, trousers],
    ],
    21,
    26,
  ),
  neck: picture(
    [
      ['M21 16v12', 8, skin],
      ['M21 11v3', 14, skin],
      ['M21 9.5v2', 16, hair],
      ['M12 34.5q3-4 9-4t9 4Z', 8, shirt],
    ],
    21,
    24,
  ),
  shoulder: picture(
    [
      ['M16 16v12', 7, skin],
      ['M16 11v3', 12, skin],
      ['M16 10v1.5', 14, hair],
      ['M9 34q2-4.5 8-4.5t11 4.5Z', 8, shirt],
      ['M30.5 31.5v4', 8, shirt],
    ],
    29.5,
    29,
  ),
  hand: picture(
    [
      ['M15.5 25.5v3.5h10v-3.5Z', 9, skin],
      ['M13.5 25 11 13', 4.3, skin],
      ['M18.5 24 17.5 7.5', 4.3, skin],
      ['M23.7 24 24.5 7.5', 4.3, skin],
      ['M28.5 25 31 13', 4.3, skin],
      ['M13 30.5 6 23', 4.6, skin],
      ['M17.5 36.5h6', 7, shirt],
    ],
    17.9,
    15,
  ),
  elbow: picture(
    [
      ['M13 14 14.5 29', 8.5, skin],
      ['M12.5 9.5 13.5 18', 12, shirt],
      ['M14.5 29.5 29 21.5', 7.5, skin],
      ['M31.5 20l2-1', 8.5, skin],
    ],
    14.5,
    30,
  ),
  wrist: picture(
    [
      ['M12 32 22 21', 8.5, skin],
      ['M10.5 33 14 29', 11.5, shirt],
      ['M25 18 27.5 15.5', 11, skin],
      ['M30 15 36.5 12.5', 3.8, skin],
      ['M29 12 34 7.5', 3.8, skin],
      ['M26 12 27.5 6', 3.8, skin],
      ['M30 18 35.5 19', 3.8, skin],
    ],
    21.5,
    21.5,
  ),
  lower_leg: picture(
    [
      ['M20 16q2.5 6-1 17', 9, skin],
      ['M20 9.5v4', 13, trousers],
      ['M19.5 36.5h8.5', 6, shoe],
    ],
    20.5,
    24,
  ),
  foot: picture(
    [
      ['M16 14v16', 9, skin],
      ['M16 9.5v4', 12.5, trousers],
      ['M16 31.5q7-1 16 3', 6.5, skin],
      ['M15.5 34.5h16', 5.5, skin],
    ],
    17,
    27.5,
  ),
};
