import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { DebugSection } from '../parts/DebugSection';
import { NavigateTo } from './NavigateTo';

/** Opens a way to any screen, over whatever stands. It stays open while screens come and go. */
export default function DebugBar() {
  const { top } = useSafeAreaInsets();
  const [expanded, setExpanded] = useState(false);
  return (
    <View style={[styles.overlay, { top }]}>
      <KeyboardDismissingPressable
        aria-label="Debug bar"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={styles.button}
      >
        <Glyph name="chevronDown" size={16} color="#CCC" />
      </KeyboardDismissingPressable>
      {expanded && (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.tools}>
          <DebugSection title="Navigation">
            <NavigateTo />
          </DebugSection>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', left: 0, right: 0, zIndex: 9999, pointerEvents: 'box-none' },
  button: { alignSelf: 'flex-start', padding: SpacingScale.xsm },
  tools: { maxHeight: 420, backgroundColor: Colors.white },
});
