import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { dark_blue } from '@/design-system/tokens/colors';

/** The drawings of the fields, on a square of 22 points. */
const drawings = {
  email: (
    <>
      <Rect x={2} y={4.5} width={18} height={13} rx={3} />
      <Path d="M3 6.5 9.8 12a2 2 0 0 0 2.4 0L19 6.5" />
    </>
  ),
  name: (
    <>
      <Circle cx={11} cy={7} r={4} />
      <Path d="M3.5 19c.6-3.7 3.6-5.5 7.5-5.500s6.9 1.8 7.5 5.5" />
    </>
  ),
  password: (
    <>
      <Rect x={4} y={9.5} width={14} height={10} rx={3} />
      <Path d="M7 9.500V7a4 4 0 0 1 8 0v2.500M11 13.500v2" />
    </>
  ),
  phone: (
    <>
      <Rect x={5.5} y={2} width={11} height={18} rx={3} />
      <Path d="M10 16.800h2" />
    </>
  ),
  postcode: (
    <>
      <Path d="M11 20c4.5-4.3 6.5-7.5 6.5-10.500a6.5 6.5 0 0 0-13 0C4.5 12.5 6.5 15.7 11 20Z" />
      <Circle cx={11} cy={9.5} r={2.3} />
    </>
  ),
  search: (
    <>
      <Circle cx={9.5} cy={9.5} r={6.5} />
      <Path d="m14.5 14.5 5 5" />
    </>
  ),
} as const;

/** Tells at a glance what a field asks for; its words stand in the field's own label. */
export function FieldPicture({ name }: { name: keyof typeof drawings }) {
  return (
    <Svg width={22} height={22} viewBox="0 0 22 22" fill="none" stroke={dark_blue._50} strokeWidth={1.8} strokeLinecap="round" aria-hidden>
      {drawings[name]}
    </Svg>
  );
}
