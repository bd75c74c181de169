import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '../content/animationDriver';

interface SlideProps {
  isVisible: boolean;
  /** How far it moves out of the way: the width of the window. */
  width: number;
  /** The side on which it waits. */
  direction?: 'left' | 'right';
  children: ReactNode;
}

/** One of several contents that share a place. It slides in from its side, and out again. */
export function Slide({ isVisible, width, direction = 'left', children }: SlideProps) {
  const awaySide = direction === 'right' ? width : -width;
  const target = isVisible ? 0 : awaySide;
  const [offset] = useState(() => new Animated.Value(target));

  useEffect(() => {
    const move = Animated.timing(offset, { toValue: target, duration: 300, useNativeDriver });
    move.start();
    return () => move.stop();
  }, [offset, target]);

  return (
    <Animated.View aria-hidden={!isVisible} style={[!isVisible && styles.away, { transform: [{ translateX: offset }] }]}>
      {children}
    </Animated.View>
  );
}

// The visible content alone decides how high the place is.
const styles = StyleSheet.create({ away: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' } });
