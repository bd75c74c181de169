import { useRef, type RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { isWithoutPointer, takeFocus } from '@/platform/focus';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { ActivityIndicator } from '../content/ActivityIndicator';
import { blue, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';

interface SendButtonProps {
  /** Nothing is written that could be sent. */
  disabled: boolean;
  sending: boolean;
  /** The field for the next message. It gets the focus after a press by keyboard or screen reader. */
  field: RefObject<TextInput | null>;
  /** Tells whether it was sent. */
  onPress: () => Promise<boolean>;
}

/** Stands at the end of a field for messages. While one is on its way, a spinner takes its place and width. */
export function SendButton({ disabled, sending, field, onPress }: SendButtonProps) {
  const place = useRef<View>(null);

  async function send() {
    const isSent = await onPress();
    if (isSent && place.current && (await isWithoutPointer(place.current))) takeFocus(field.current);
  }

  return (
    <View ref={place}>
      <KeyboardDismissingPressable testID="SendButton" disabled={disabled} aria-busy={sending} onPress={send} style={styles.body}>
        {sending && (
          <View style={styles.spinner} aria-hidden>
            <ActivityIndicator />
          </View>
        )}
        <BodyBold translate="TRANSLATION.SEND" color={disabled ? dark_blue._30 : blue._100} style={sending && styles.unseen} />
      </KeyboardDismissingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', minWidth: 44, minHeight: 44, paddingHorizontal: SpacingScale.md },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  unseen: { opacity: 0 },
});
