import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type EasingFunction, type StyleProp, type ViewStyle } from 'react-native';

import { useNativeDriver } from './animationDriver';

export enum FadeVariant {
  FADE_IN,
  FADE_OUT,
  FADE_INOUT,
}

interface FadeProps {
  visible: boolean;
  /** Of each transition, in milliseconds. */
  duration: number;
  variant?: FadeVariant;
  easing?: EasingFunction;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Content that fades in when it comes and out when it goes; hidden content is not there at all. */
export function Fade({ visible, duration, variant = FadeVariant.FADE_INOUT, easing = Easing.linear, testID, style, children }: FadeProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [gone, setGone] = useState(true);

  if (visible && gone) setGone(false);
  if (!visible && !gone && variant === FadeVariant.FADE_IN) setGone(true);

  useEffect(() => {
    const animated = visible ? variant !== FadeVariant.FADE_OUT : variant !== FadeVariant.FADE_IN;
    if (!animated) return;
    // The end of a fade-out that was overtaken may be told late; the content is visible again by then.
    let overtaken = false;
    const fade = Animated.timing(opacity, { toValue: visible ? 1 : 0, duration, easing, useNativeDriver });
    fade.start(() => {
      if (!visible && !overtaken) setGone(true);
    });
    return () => {
      overtaken = true;
      fade.stop();
    };
  }, [visible, duration, variant, easing, opacity]);

  if (gone) return null;
  return (
    <Animated.View testID={testID} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
