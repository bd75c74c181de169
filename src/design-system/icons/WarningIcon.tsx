import Svg, { Path, type SvgProps } from 'react-native-svg';

import { Colors, orange } from '../tokens/colors';

/** A triangle, for what needs the patient's attention. */
export function WarningIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" aria-hidden {...props}>
      <Path d="M10.3 3.2a2 2 0 0 1 3.4 0l8.6 15.2a2 2 0 0 1-1.7 3H3.4a2 2 0 0 1-1.7-3Z" fill={orange._100} />
      <Path d="M12 9v5M12 17.7v.1" stroke={Colors.white} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  );
}
