import type { Animated } from 'react-native';

import matching from '@/assets/animations/matching.json';
import { VectorAnimation } from '@/platform/vectorAnimation';

export const matchingTakes = 9000;

/** Looks through the team for the right physiotherapist, as far as `progress` has come. */
export const MatchingAnimation = ({ progress }: { progress: Animated.Value }) => (
  <VectorAnimation source={matching} progress={progress} style={{ width: 260, height: 260 }} />
);
