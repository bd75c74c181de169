import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface VectorAnimationProps {
  /** The parsed Lottie record. */
  source: object;
  /** From 0 to 1: the frame follows it, forwards and back. Without it the animation plays by itself. */
  progress?: Animated.Value | Animated.AnimatedInterpolation<number>;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
