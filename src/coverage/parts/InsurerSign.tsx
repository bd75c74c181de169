import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

import { blue, Colors, green, orange, purple, red, teal, yellow } from '@/design-system/tokens/colors';

interface Sign {
  ground: string;
  /** On a square of 24. */
  path: string;
}

const leaves: Sign = { ground: teal._100, path: 'M12 20V9M12 15C6 15 4 11 4 6c5 0 8 3 8 9ZM12 12c0-5 3-8 8-8 0 5-2 8-8 8Z' };
const birch: Sign = { ground: blue._100, path: 'M7 4v16M17 4v16M7 8h5M12 12h5M7 16h5' };
const cedar: Sign = { ground: purple._100, path: 'M12 4v16M6 9q6-5 12 0M4 15q8-6 16 0' };
const elm: Sign = { ground: green._100, path: 'M12 20v-9M12 4a6 6 0 0 1 0 12 6 6 0 0 1 0-12ZM12 14l3-3' };
const fir: Sign = { ground: orange._100, path: 'M12 4l5 6H7ZM12 10l6 7H6ZM12 17v3' };
const waves: Sign = { ground: blue._80, path: 'M4 9q4-4 8 0t8 0M4 15q4-4 8 0t8 0' };
const grove: Sign = { ground: red._100, path: 'M7 20v-6M17 20v-6M7 6a4 4 0 0 1 0 8 4 4 0 0 1 0-8ZM17 6a4 4 0 0 1 0 8 4 4 0 0 1 0-8Z' };
const sun: Sign = { ground: yellow._100, path: 'M12 8a4 4 0 0 1 0 8 4 4 0 0 1 0-8ZM12 3v1M12 20v1M3 12h1M20 12h1' };

/** By the insurer's id. One insurer may have several plans. */
const mostPopularInsurancesLogos: Partial<Record<number, Sign>> = {
  1: leaves,
  407: leaves,
  2: birch,
  3: cedar,
  64: cedar,
  143: elm,
  183: fir,
  302: waves,
  362: grove,
  371: grove,
  394: grove,
  399: grove,
  402: grove,
  406: sun,
};

/** An insurer's sign, by which members recognise it. Only the largest insurers have one. */
export function InsurerSign({ insurerId, ...rest }: { insurerId: number } & SvgProps) {
  const sign = mostPopularInsurancesLogos[insurerId];
  if (!sign) return null;
  return (
    <Svg width={62} height={31} viewBox="0 0 62 31" fill="none" aria-hidden {...rest}>
      <Rect width={62} height={31} rx={8} fill={sign.ground} />
      <Path
        d={sign.path}
        transform="translate(19 3.5)"
        stroke={Colors.white}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
