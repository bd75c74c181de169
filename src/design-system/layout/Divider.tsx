import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: 'grey', marginVertical: 20, marginHorizontal: 10 } });
