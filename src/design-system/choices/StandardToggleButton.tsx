import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { BaseToggleButton } from './BaseToggleButton';
import { ChoiceLabel, type Labelled } from './ChoiceLabel';

interface StandardToggleButtonProps extends Labelled {
  selected?: boolean;
  onSelectChanged?: (value: boolean) => void;
  /** Of the label. */
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** A switch with its label. It moves only when the form hands the new value back. */
export function StandardToggleButton({
  selected = false,
  label,
  translatedLabel,
  onSelectChanged,
  style,
  testID,
}: StandardToggleButtonProps) {
  const name = label ?? translatedLabel;

  return (
    <KeyboardDismissingPressable
      role="switch"
      aria-checked={selected}
      testID={testID ?? `toggleButton-${name}`}
      onPress={() => onSelectChanged?.(!selected)}
      style={styles.row}
    >
      <ChoiceLabel label={label} translatedLabel={translatedLabel} testID={`label-${name}`} style={[styles.label, style]} />
      <BaseToggleButton checked={selected} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
  label: { flex: 1, minWidth: 0, alignSelf: 'center', paddingRight: 8 },
});
