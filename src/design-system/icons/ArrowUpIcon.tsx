import Svg, { Path, type SvgProps } from 'react-native-svg';

import { dark_blue } from '../tokens/colors';

/** Marks what is open; drawn in the fill that it is given. */
export function ArrowUpIcon(props: SvgProps) {
  return (
    <Svg width={9} height={7} viewBox="0 0 9 7" fill={dark_blue._50} aria-hidden {...props}>
      <Path d="M1.7 5.5h5.6a.6.6 0 0 0 .5-1L5 1.2a.65.65 0 0 0-1 0L1.2 4.5a.6.6 0 0 0 .5 1Z" />
    </Svg>
  );
}
