import Svg, { Circle, Path } from 'react-native-svg';

import { blue, Colors, dark_blue, green } from '../tokens/colors';

/** A sleeping cloud. It is part of the script: a picture file could not be fetched when it is needed. */
export function OfflinePicture() {
  return (
    <Svg width={180} height={130} viewBox="0 0 180 130" fill="none" aria-hidden>
      <Path d="M22 70c-6-34 26-62 66-60s78 24 74 60-38 50-74 50-60-16-66-50Z" fill={blue._20} />
      <Path
        d="M62 96c-13 0-22-8-22-19 0-10 7-18 17-19 3-14 15-23 30-23 14 0 25 8 29 20 14 0 24 8 24 20 0 12-10 21-23 21Z"
        fill={Colors.white}
      />
      <Path d="M70 70c2 3 7 3 9 0M99 70c2 3 7 3 9 0M84 80c3 2.5 7 2.5 10 0" stroke={dark_blue._70} strokeWidth={3} strokeLinecap="round" />
      <Circle cx={67} cy={78} r={4} fill={green._30} />
      <Circle cx={111} cy={78} r={4} fill={green._30} />
      <Path d="M128 40h9l-9 11h9M144 22h7l-7 8h7" stroke={blue._80} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
