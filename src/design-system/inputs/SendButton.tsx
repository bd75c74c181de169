import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { ActivityIndicator } from '../content/ActivityIndicator';
import { blue, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';

interface SendButtonProps {
  /** Nothing is written that could be sent. */
  disabled: boolean;
  sending: boolean;
  onPress: () => unknown;
}

/** Stands at the end of a field for messages. While one is on its way, a spinner takes its place and width. */
export function SendButton({ disabled, sending, onPress }: SendButtonProps) {
  const [width, setWidth] = useState(0);

  if (sending) {
    return (
      <View style={[styles.body, { minWidth: width }]}>
        <ActivityIndicator />
      </View>
    );
  }
  return (
    <KeyboardDismissingPressable
      testID="SendButton"
      disabled={disabled}
      onPress={onPress}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      style={styles.body}
    >
      <BodyBold translate="TRANSLATION.SEND" color={disabled ? dark_blue._30 : blue._100} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', minWidth: 44, minHeight: 44, paddingHorizontal: SpacingScale.md },
});
