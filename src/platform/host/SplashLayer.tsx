import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, Text } from 'react-native';

import { useHeld } from '../held';
import { layer, layerCovers, layerMounted } from '../splash/layer';
import { releaseSystemPicture } from '../splash/systemPicture';
import { Mark } from './Mark';

/** The start picture: it covers the app until its first screen stands, and again while it restarts. */
export function SplashLayer() {
  const state = useHeld(layer);
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    layerMounted(true);
    return () => {
      layerMounted(false);
      layerCovers(); // nobody may wait for a layer that is gone
    };
  }, []);

  useEffect(() => {
    if (state === 'shown') {
      opacity.setValue(1);
      layerCovers();
    }
    if (state !== 'fading') return;
    const fade = Animated.timing(opacity, { toValue: 0, duration: 300, useNativeDriver: Platform.OS !== 'web' });
    fade.start(({ finished }) => {
      if (finished) layer.set('gone');
    });
    return () => fade.stop();
  }, [state, opacity]);

  if (state === 'gone') return null;
  return (
    <Animated.View
      testID="splash"
      onLayout={releaseSystemPicture}
      style={[styles.layer, { opacity, pointerEvents: state === 'fading' ? 'none' : 'auto' }]}
    >
      <Mark />
      <Text style={styles.name}>Korvana</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: '#EEF7F7',
  },
  name: { fontSize: 22, lineHeight: 28, fontWeight: '600', color: '#17494F' },
});
