import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue, red } from '../tokens/colors';
import { ChoiceLabel, type Labelled } from './ChoiceLabel';

interface StandardRadioButtonProps extends Labelled {
  index: number;
  selected?: boolean;
  onSelectedIndex?: (index: number) => void;
  testID?: string;
  useRedBorder?: boolean;
}

export function StandardRadioButton({
  index,
  selected = false,
  label,
  translatedLabel,
  onSelectedIndex,
  testID,
  useRedBorder = false,
}: StandardRadioButtonProps) {
  const ring = selected ? blue._100 : useRedBorder ? red._100 : blue._20;

  return (
    <KeyboardDismissingPressable
      role="radio"
      aria-checked={selected}
      testID={testID}
      onPress={() => onSelectedIndex?.(index)}
      style={styles.row}
    >
      <View style={[styles.ring, { borderColor: ring }]}>{selected && <View testID={`selectedView-${index}`} style={styles.dot} />}</View>
      <ChoiceLabel label={label} translatedLabel={translatedLabel} style={styles.label} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexBasis: 'auto', flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  ring: { width: 44, height: 44, borderRadius: 22, borderWidth: 2.5, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 26, height: 26, borderRadius: 13, backgroundColor: blue._100 },
  label: { flexShrink: 1, marginLeft: 16, marginRight: 40 },
});
