import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

import { blue, Colors } from '../tokens/colors';

/** A padlock. Its corners continue the light blue band above and the white card below that it lies on. */
export function LockPicture(props: SvgProps) {
  return (
    <Svg width={44} height={44} viewBox="0 0 44 44" fill="none" aria-hidden {...props}>
      <Path d="M0 0h44v22H0Z" fill={blue._10} />
      <Path d="M0 22h44v22H0Z" fill={Colors.white} />
      <Circle cx={22} cy={22} r={22} fill={blue._80} />
      <Rect x={13} y={20} width={18} height={13} rx={3.5} fill={Colors.white} />
      <Path d="M16.5 20v-3.5a5.5 5.5 0 0 1 11 0V20" stroke={Colors.white} strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
