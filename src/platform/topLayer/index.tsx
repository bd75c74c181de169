import { StyleSheet, View } from 'react-native';

import { covered } from './covered';
import { lift } from './lift';
import type { RaiseTopLayer, TopLayerComponent } from './types';

/** The newest last: maintenance has one of its own, above that of the app. */
const layers: View[] = [];

function register(layer: View) {
  layers.push(layer);
  return () => void layers.splice(layers.indexOf(layer), 1);
}

/** Here later siblings of the screens lie above them. */
export const TopLayer: TopLayerComponent = ({ children }) => (
  <View ref={register} style={styles.layer}>
    {children}
  </View>
);

export const raiseTopLayer: RaiseTopLayer = () => {
  lift(layers.at(-1));
  covered.tell();
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', overflow: 'visible', pointerEvents: 'box-none' },
});
