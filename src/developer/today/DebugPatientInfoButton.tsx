import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { go } from '@/core/navigation/go';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors } from '@/design-system/tokens/colors';

/** Leads to what the app knows of the patient. */
export default function DebugPatientInfoButton() {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <KeyboardDismissingPressable
      aria-label="Debug information"
      onPress={() => go(navigation, 'DebugPatientInfoScreen')}
      style={[styles.button, { top: top + 50 }]}
    >
      <Glyph name="robot" size={22} color={Colors.white} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 5,
    width: 35,
    height: 35,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: blue._100,
  },
});
