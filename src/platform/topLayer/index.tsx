import { StyleSheet, View } from 'react-native';

import type { TopLayerComponent } from './types';

/** Here later siblings of the screens lie above them. */
export const TopLayer: TopLayerComponent = ({ children }) => <View style={styles.layer}>{children}</View>;

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
