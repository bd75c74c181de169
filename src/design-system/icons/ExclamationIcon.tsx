import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';

import { Colors, red } from '../tokens/colors';

/** The red badge of warnings and failures. */
export function ExclamationIcon(props: SvgProps) {
  return (
    <Svg width={44} height={44} viewBox="0 0 44 44" fill="none" aria-hidden {...props}>
      <Circle cx={22} cy={22} r={22} fill={red._80} />
      <Rect x={19.8} y={8.8} width={4.4} height={17.6} rx={2.2} fill={Colors.white} />
      <Rect x={19.8} y={30.8} width={4.4} height={4.4} rx={2.2} fill={Colors.white} />
    </Svg>
  );
}
