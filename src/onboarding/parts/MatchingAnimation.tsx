import type { Animated } from 'react-native';

import matching from '@/assets/animations/matching.json';
import { VectorAnimation } from '@/platform/vectorAnimation';

/** Milliseconds from the first to the last frame. */
export const matchingTakes = 9000;

/** The search for the right physiotherapist. `progress` goes from 0 to 1. */
export const MatchingAnimation = ({ progress }: { progress: Animated.Value }) => (
  <VectorAnimation source={matching} progress={progress} style={{ width: 260, height: 260 }} />
);
