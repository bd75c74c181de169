import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** An animated value that moves to `target` whenever that changes. */
export function useGlide(target: number, duration: number, useNativeDriver: boolean) {
  const [value] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const glide = Animated.timing(value, { toValue: target, duration, easing: Easing.ease, useNativeDriver });
    glide.start();
    return () => glide.stop();
  }, [value, target, duration, useNativeDriver]);
  return value;
}
