import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import { covered } from './covered';
import type { RaiseTopLayer, TopLayerComponent } from './types';

/** Modal screens of iPhones lie above the app's own view, so this has its place in the window beside them. */
export const TopLayer: TopLayerComponent = ({ children }) => (
  // By default VoiceOver would reach nothing below the layer, even while it is empty.
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    <View style={styles.layer}>{children}</View>
  </FullWindowOverlay>
);

/** It lies above everything already. */
export const raiseTopLayer: RaiseTopLayer = () => covered.tell();

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
