import Svg, { Circle, Path } from 'react-native-svg';

import { dark_blue } from '../tokens/colors';

export function ClearPicture() {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" aria-hidden>
      <Circle cx={10} cy={10} r={9} fill={dark_blue._30} />
      <Path d="m7 7 6 6m0-6-6 6" stroke={dark_blue._70} strokeWidth={1.8} strokeLinecap="round" />
    </Svg>
  );
}
