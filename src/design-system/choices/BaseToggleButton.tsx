import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { blue, Colors, dark_blue } from '../tokens/colors';
import { Shadows } from '../tokens/shadows';

export interface BaseToggleButtonProps {
  checked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Only the switch: the control around it is what can be pressed. */
export function BaseToggleButton({ checked = false, style }: BaseToggleButtonProps) {
  return (
    <View style={[styles.track, checked && styles.trackOn, style]}>
      <View style={[styles.knob, checked && styles.knobOn]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 54, height: 34, borderRadius: 16, backgroundColor: dark_blue._30 },
  trackOn: { backgroundColor: blue._100 },
  knob: {
    position: 'absolute',
    left: 1,
    top: 1.5,
    width: 31,
    height: 31,
    borderRadius: 15.5,
    backgroundColor: Colors.white,
    ...Shadows.toggleButton,
  },
  knobOn: { transform: [{ translateX: 20 }] },
});
