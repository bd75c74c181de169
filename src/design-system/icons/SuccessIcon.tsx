import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { Colors, green } from '../tokens/colors';

/** A tick in a circle, for good news. */
export function SuccessIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden {...props}>
      <Circle cx={12} cy={12} r={11} fill={green._100} />
      <Path d="m7 12.4 3.4 3.4L17 8.6" stroke={Colors.white} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
