import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';

import { useNativeDriver } from '@/design-system/content/animationDriver';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface CircularProgressProps {
  activeColor: string;
  passiveColor: string;
  baseColor: string;
  size: number;
  thickness: number;
  /** In seconds. */
  duration: number;
  /** Whether it is running; else it is full and still. */
  active: boolean;
  /** Shows the base ring alone. */
  disabled: boolean;
}

/** A ring that empties while the time passes. */
export function CircularProgress({
  activeColor,
  passiveColor,
  baseColor,
  size,
  thickness,
  duration,
  active,
  disabled,
}: CircularProgressProps) {
  const radius = (size - thickness) / 2;
  const circumference = 2 * Math.PI * radius;
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    offset.setValue(0);
    if (!active) return;
    const emptying = Animated.timing(offset, {
      toValue: circumference,
      duration: duration * 1000,
      easing: Easing.linear,
      useNativeDriver,
    });
    emptying.start();
    return () => emptying.stop();
  }, [active, circumference, duration, offset]);

  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness };
  return (
    <Svg width={size} height={size} aria-hidden style={styles.layer}>
      <G rotation={-90} originX={size / 2} originY={size / 2}>
        <Circle {...ring} fill={baseColor} stroke={activeColor} />
        {!disabled && (
          <AnimatedCircle
            {...ring}
            fill={baseColor}
            stroke={passiveColor}
            strokeDasharray={[circumference, circumference]}
            strokeDashoffset={offset}
          />
        )}
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute' } });
