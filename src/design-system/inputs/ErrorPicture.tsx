import Svg, { Circle, Path } from 'react-native-svg';

import { Colors, red } from '../tokens/colors';

/** What is entered here needs another look. */
export function ErrorPicture({ size = 20 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 20 20" aria-hidden>
      <Circle cx={10} cy={10} r={9} fill={red._100} />
      <Path d="M10 5.500v5.500M10 14.300v.1" stroke={Colors.white} strokeWidth={2.2} strokeLinecap="round" />
    </Svg>
  );
}
