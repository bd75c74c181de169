import { StyleSheet, View } from 'react-native';

/** The mark of the start picture, made of plain shapes so that it needs no picture file. `index.html` draws the same. */
export function Mark() {
  return (
    <View style={styles.mark}>
      <View style={styles.back} />
      <View style={styles.head} />
      <View style={styles.arc} />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { width: 96, height: 96, borderRadius: 30, backgroundColor: '#1B7F8C', overflow: 'hidden' },
  back: { position: 'absolute', left: -18, top: 46, width: 132, height: 90, borderRadius: 66, backgroundColor: '#35A39E' },
  head: { position: 'absolute', left: 38, top: 18, width: 20, height: 20, borderRadius: 10, backgroundColor: '#FFFFFF' },
  arc: {
    position: 'absolute',
    left: 22,
    top: 46,
    width: 52,
    height: 26,
    borderBottomLeftRadius: 26,
    borderBottomRightRadius: 26,
    backgroundColor: '#FFFFFF',
  },
});
