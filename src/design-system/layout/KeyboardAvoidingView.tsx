import { StyleSheet, View, type ViewProps } from 'react-native';

import { KeyboardSpacer } from './KeyboardSpacer';

/** Fills its parent and lifts its content above the keyboard. */
export function KeyboardAvoidingView({ style, children, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.fill, style]}>
      {children}
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
