import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { Colors, green } from '../tokens/colors';

/** The badge of something completed. */
export function CheckmarkBadge(props: SvgProps) {
  return (
    <Svg width={44} height={44} viewBox="0 0 44 44" fill="none" aria-hidden {...props}>
      <Circle cx={22} cy={22} r={22} fill={green._100} />
      <Path d="m13.5 22.8 6 6 11-12.5" stroke={Colors.white} strokeWidth={4.4} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
