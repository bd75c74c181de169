import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { ReactElement } from 'react';
import { Animated } from 'react-native';

import type { VectorAnimationProps } from './types';

const AnimatedLottie = Animated.createAnimatedComponent(LottieView);

export function VectorAnimation({ source, progress, loop = false, style, testID }: VectorAnimationProps): ReactElement {
  const animation = source as AnimationObject;
  if (progress) return <AnimatedLottie source={animation} progress={progress} style={style} testID={testID} />;
  return <LottieView source={animation} autoPlay loop={loop} style={style} testID={testID} />;
}
