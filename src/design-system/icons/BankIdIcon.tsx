import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

import { Colors } from '../tokens/colors';

/** The mark of the electronic identification, drawn in the colour of `fill`. */
export function BankIdIcon(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill={Colors.white} aria-hidden {...props}>
      <Circle cx={6} cy={5} r={2.2} />
      <Rect x={4} y={9} width={4} height={11} rx={2} />
      <Path
        d="M11 6.5A2.5 2.5 0 0 1 13.5 4c5 0 8 3 8 8s-3 8-8 8a2.5 2.5 0 0 1-2.5-2.5Zm4 1.7v7.6c1.7-.4 2.5-1.7 2.5-3.8s-.8-3.4-2.5-3.8Z"
        fillRule="evenodd"
      />
    </Svg>
  );
}
