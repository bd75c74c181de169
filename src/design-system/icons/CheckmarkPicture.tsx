import Svg, { Path, type SvgProps } from 'react-native-svg';

import { blue } from '../tokens/colors';

/** The tick in front of a line of a list. */
export function CheckmarkPicture(props: SvgProps) {
  return (
    <Svg width={16} height={11} viewBox="0 0 16 11" fill="none" aria-hidden {...props}>
      <Path d="m1.5 5.5 4 4 9-8" stroke={blue._100} strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
