import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { lift } from './lift';
import type { RaiseTopLayer, TopLayerComponent } from './types';

const layer = createRef<View>();

/** Here later siblings of the screens lie above them. */
export const TopLayer: TopLayerComponent = ({ children }) => (
  <View ref={layer} style={styles.layer}>
    {children}
  </View>
);

export const raiseTopLayer: RaiseTopLayer = () => lift(layer.current);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', overflow: 'visible', pointerEvents: 'box-none' },
});
