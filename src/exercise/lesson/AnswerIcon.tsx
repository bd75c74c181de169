import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors, green, red } from '@/design-system/tokens/colors';

interface AnswerIconProps {
  selected: boolean;
  correct: boolean;
}

/** Only the answer that was pressed tells whether it is right. */
export const AnswerIcon = ({ selected, correct }: AnswerIconProps) => (
  <View aria-hidden style={[styles.marker, selected && (correct ? styles.correct : styles.wrong)]}>
    {selected && <Glyph name={correct ? 'check' : 'close'} size={16} solid color={Colors.white} />}
  </View>
);

const styles = StyleSheet.create({
  marker: {
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: blue._20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  correct: { backgroundColor: green._100, borderColor: green._100 },
  wrong: { backgroundColor: red._100, borderColor: red._100 },
});
