import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { blue } from '../tokens/colors';

interface ProgressBarProps {
  'aria-label': string | undefined;
  /** From 0 to 1; what lies beyond fills the bar and no more. */
  progress: number;
  /** How long it glides to a new value. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
}

/** How far the patient has come. */
export function ProgressBar({ 'aria-label': label, progress, duration = 300, style, barStyle }: ProgressBarProps) {
  const [shown] = useState(() => new Animated.Value(progress));

  useEffect(() => {
    const glide = Animated.timing(shown, { toValue: progress, duration, useNativeDriver: false });
    glide.start();
    return () => glide.stop();
  }, [progress, duration, shown]);

  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(Math.min(1, progress) * 100)}
      style={[styles.track, style]}
    >
      <Animated.View style={[styles.bar, barStyle, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, backgroundColor: blue._10 },
  bar: { flex: 1, backgroundColor: blue._80, borderTopRightRadius: 5, borderBottomRightRadius: 5 },
});
