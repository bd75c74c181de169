import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useNativeDriver } from './animationDriver';

interface Course {
  /** In milliseconds, as is `delay`. */
  duration: number;
  delay?: number;
  /** Not called once the patient has left. */
  onEnd?: () => void;
}

/** A value that goes evenly from 0 to 1, once, from when the screen is shown. */
export function useProgress({ duration, delay = 0, onEnd }: Course) {
  const [progress] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const course = Animated.timing(progress, { toValue: 1, duration, delay, easing: Easing.linear, useNativeDriver });
    course.start(({ finished }) => finished && end());
    return () => course.stop();
  }, [progress, duration, delay]);

  return progress;
}
