import Svg, { Path, type SvgProps } from 'react-native-svg';

import { dark_blue } from '../tokens/colors';

/** Marks what can be opened. It keeps its grey whatever fill it is given. */
export function ArrowDownIcon(props: SvgProps) {
  return (
    <Svg width={9} height={7} viewBox="0 0 9 7" fill="none" aria-hidden {...props}>
      <Path d="M1.7 1.5h5.6a.6.6 0 0 1 .5 1L5 5.8a.65.65 0 0 1-1 0L1.2 2.5a.6.6 0 0 1 .5-1Z" fill={dark_blue._50} />
    </Svg>
  );
}
