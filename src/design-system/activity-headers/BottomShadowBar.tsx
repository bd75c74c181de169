import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Colors } from '../tokens/colors';

/** A soft shadow that hangs from its parent's lower edge. */
export const BottomShadowBar = () => <LinearGradient colors={[`${Colors.black}05`, 'transparent']} style={styles.shadow} />;

const styles = StyleSheet.create({
  shadow: { position: 'absolute', bottom: -15, left: 0, right: 0, height: 15, pointerEvents: 'none' },
});
