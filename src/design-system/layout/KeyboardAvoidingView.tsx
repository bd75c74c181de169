import { StyleSheet, View, type ViewProps } from 'react-native';

import { KeyboardSpacer } from './KeyboardSpacer';

interface KeyboardAvoidingViewProps extends ViewProps {
  /** What lies between the header and this view. */
  topSpacing?: number;
}

/** Fills its parent and lifts its content above the keyboard. */
export function KeyboardAvoidingView({ topSpacing, style, children, ...rest }: KeyboardAvoidingViewProps) {
  return (
    <View {...rest} style={[styles.fill, style]}>
      {children}
      <KeyboardSpacer topSpacing={topSpacing} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
