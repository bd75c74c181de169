import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Glyph } from '../icons/Glyph';
import { blue, Colors, red } from '../tokens/colors';

export interface BaseCheckBoxProps {
  checked?: boolean;
  appearance?: 'medium' | 'small';
  style?: StyleProp<ViewStyle>;
  useRedBorder?: boolean;
}

/** Only the box: the control around it is what can be pressed. */
export function BaseCheckBox({ checked = false, appearance = 'medium', style, useRedBorder = false }: BaseCheckBoxProps) {
  return (
    <View style={[styles.box, checked && styles.checked, styles[appearance], style, useRedBorder && styles.wrong]}>
      {checked && <Glyph name="check" solid size={appearance === 'medium' ? 26 : 16} color={Colors.white} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 2.5, borderColor: blue._20, borderRadius: 11 },
  checked: { backgroundColor: blue._100, borderColor: blue._100 },
  medium: { width: 42, height: 42, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  small: { width: 24, height: 24, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  wrong: { borderColor: red._100 },
});
