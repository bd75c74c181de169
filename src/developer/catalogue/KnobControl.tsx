import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/design-system/buttons/TextButton';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';

import type { Knob } from './story';

interface KnobControlProps {
  knob: Knob;
  /** What it begins with; from then on it holds its value itself. */
  value: unknown;
  onChange: (value: unknown) => void;
}

export function KnobControl({ knob, value: initial, onChange }: KnobControlProps) {
  const [value, setValue] = useState(initial);
  function change(next: unknown) {
    setValue(next);
    onChange(next);
  }

  if (knob.type === 'switch')
    return <StandardToggleButton translatedLabel={knob.label} selected={value === true} onSelectChanged={change} />;
  return (
    <View>
      <Body>{knob.label}</Body>
      {knob.type === 'text' ? (
        <BaseTextInput aria-label={knob.label} value={String(value)} onChangeText={change} />
      ) : (
        <View style={styles.options}>
          {Object.entries(knob.options).map(([name, option]) => (
            <TextButton
              key={name}
              uppercase={false}
              color={option === value ? dark_blue._80 : blue._100}
              onPress={() => change(option)}
              style={styles.option}
            >
              {name}
            </TextButton>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacingScale.md },
  option: { paddingVertical: SpacingScale.sm },
});
