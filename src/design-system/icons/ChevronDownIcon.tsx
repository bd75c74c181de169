import Svg, { Path, type SvgProps } from 'react-native-svg';

import { dark_blue } from '../tokens/colors';

/** Closes or lowers what stands above it. */
export function ChevronDownIcon(props: SvgProps) {
  return (
    <Svg width={22} height={12} viewBox="0 0 22 12" fill="none" aria-hidden {...props}>
      <Path d="M2.5 2.5l8.5 7 8.5-7" stroke={dark_blue._50} strokeWidth={3.5} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
