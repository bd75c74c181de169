import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useShowDeveloperTools } from '@/core/device/useShowDeveloperTools';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';

/** Lets developers complete a report without answering it. */
export function CompleteForm({ complete }: { complete: () => unknown }) {
  const isShown = useShowDeveloperTools();
  const [pressed, setPressed] = useState(false);
  if (!isShown) return null;

  function press() {
    setPressed(true);
    return complete();
  }

  return (
    <View style={styles.corner}>
      <KeyboardDismissingPressable
        testID="completeFormButton"
        aria-label="Complete"
        onPress={press}
        style={[styles.button, pressed && styles.pressed]}
      >
        {!pressed && <Glyph name="check" size={28} color={Colors.white} />}
      </KeyboardDismissingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 10, right: 15, zIndex: 10 },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.secondary,
  },
  pressed: { backgroundColor: Colors.white },
});
