import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { blue } from '@/design-system/tokens/colors';

/** How far the patient has come, from 0 to 1. It glides from one question to the next. */
export function ProgressBar({ progress }: { progress: number }) {
  const [shown] = useState(() => new Animated.Value(progress));

  useEffect(() => {
    const glide = Animated.timing(shown, { toValue: progress, duration: 300, useNativeDriver: false });
    glide.start();
    return () => glide.stop();
  }, [progress, shown]);

  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <View role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={Math.round(progress * 100)} style={styles.track}>
      <Animated.View style={[styles.bar, { width }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, backgroundColor: blue._10 },
  bar: { flex: 1, backgroundColor: blue._80, borderTopRightRadius: 5, borderBottomRightRadius: 5 },
});
