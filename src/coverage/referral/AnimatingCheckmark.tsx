import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useNativeDriver } from '@/design-system/content/animationDriver';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';

/** One step of an animation, in milliseconds. */
const to = (value: Animated.Value, toValue: number, duration: number, easing = Easing.inOut(Easing.ease)) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver });

/** A check mark that springs up when it is first shown. */
export function AnimatingCheckmark() {
  const [{ opacity, scale, turn }] = useState(() => ({
    opacity: new Animated.Value(0),
    scale: new Animated.Value(0),
    turn: new Animated.Value(0),
  }));

  useEffect(() => {
    const animation = Animated.parallel([
      to(opacity, 1, 800),
      Animated.sequence([to(scale, 1.5, 600, Easing.ease), to(scale, 1, 200, Easing.ease)]),
      Animated.sequence([to(turn, -1, 150), to(turn, 1, 300), to(turn, 0, 150)]),
    ]);
    animation.start();
    return () => animation.stop();
  }, [opacity, scale, turn]);

  const rotate = turn.interpolate({ inputRange: [-1, 1], outputRange: ['-0.5rad', '0.5rad'] });
  return (
    <Animated.View style={{ alignSelf: 'flex-start', opacity, transform: [{ scale }, { rotate }] }}>
      <CheckmarkBadge />
    </Animated.View>
  );
}
