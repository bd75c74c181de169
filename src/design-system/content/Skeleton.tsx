import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type DimensionValue } from 'react-native';

import { device } from '@/platform/device';

import { dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { useNativeDriver } from './animationDriver';

export interface SkeletonRow {
  height: number;
  width?: DimensionValue;
}

/** A line of text that is still to come. */
export const textLine = { height: 18 } as const;
export const shortTextLine = { height: 18, width: '70%' } as const;

const SWEEP = 1500;
const travel = readingColumn.maxWidth;

/** A light that wanders over the rows, unless the device asks for less motion. */
function Shine() {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const sweep = Animated.timing(progress, { toValue: 1, duration: SWEEP, easing: Easing.linear, useNativeDriver });
    const shine = Animated.loop(sweep);
    let gone = false;
    void device.accessibility().then(({ reduceMotion }) => {
      if (!gone && !reduceMotion) shine.start();
    });
    return () => {
      gone = true;
      shine.stop();
    };
  }, [progress]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-travel, travel] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
      <LinearGradient colors={['#ffffff00', '#ffffffb3', '#ffffff00']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.light} />
    </Animated.View>
  );
}

/** Keeps the place of what is still loading, in its shape. */
export function Skeleton({ rows }: { rows: readonly SkeletonRow[] }) {
  return (
    <View aria-hidden style={styles.rows}>
      {rows.map(({ height, width = '100%' }, index) => (
        <View key={index} style={[styles.row, { height, width }]} />
      ))}
      <Shine />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { overflow: 'hidden', gap: SpacingScale.sm2 },
  row: { borderRadius: SpacingScale.sm, backgroundColor: dark_blue._10 },
  light: { flex: 1 },
});
