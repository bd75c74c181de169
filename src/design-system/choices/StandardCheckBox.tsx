import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { useFollow } from '../forms/useFollow';
import { BaseCheckBox, type BaseCheckBoxProps } from './BaseCheckBox';
import { ChoiceLabel, type Labelled } from './ChoiceLabel';

interface StandardCheckBoxProps extends Omit<BaseCheckBoxProps, 'checked'>, Labelled {
  /** Whether the form holds a tick; the box follows it. */
  selected?: boolean;
  onSelectChanged?: (checked: boolean) => void;
  testID?: string;
  /** For a box whose words stand outside it. */
  'aria-label'?: string;
}

export function StandardCheckBox({
  selected = false,
  label,
  translatedLabel,
  onSelectChanged,
  testID = 'standardCheckBox',
  'aria-label': ariaLabel,
  ...box
}: StandardCheckBoxProps) {
  const [checked, setChecked] = useState(selected);
  useFollow(selected, setChecked);

  function flip() {
    setChecked(!checked);
    onSelectChanged?.(!checked);
  }

  return (
    <KeyboardDismissingPressable
      role="checkbox"
      aria-checked={checked}
      aria-label={ariaLabel}
      testID={testID}
      onPress={flip}
      style={styles.row}
    >
      <BaseCheckBox {...box} checked={checked} />
      <ChoiceLabel label={label} translatedLabel={translatedLabel} testID={label ?? translatedLabel} style={styles.label} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', minWidth: 44, minHeight: 44, paddingVertical: 8, paddingRight: 16 },
  label: { flexShrink: 1, marginLeft: 16, alignSelf: 'center' },
});
