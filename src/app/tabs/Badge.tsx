import { StyleSheet, Text, View } from 'react-native';

import { Colors, red } from '@/design-system/tokens/colors';

/** How many things wait behind a tab. */
export function Badge({ numMessages }: { numMessages: number }) {
  if (!(numMessages > 0)) return null;
  return (
    <View style={styles.bubble}>
      <Text style={styles.number} maxFontSizeMultiplier={1.3}>
        {numMessages}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: 4,
    left: 20,
    minWidth: 22,
    height: 22,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: red._80,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { color: Colors.white, fontSize: 14, fontWeight: 'bold' },
});
