import { StyleSheet, View, type ViewProps } from 'react-native';

/** Read out but not seen: what others take from colours and places. */
export const ForScreenReaders = (props: ViewProps) => <View {...props} style={styles.unseen} />;

// A screen reader passes over what has no size or is transparent.
const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', pointerEvents: 'none' } });
