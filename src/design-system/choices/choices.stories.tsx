import { useState } from 'react';
import { View } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import { Center } from '@/developer/catalogue/fixtures/Center';
import { choice, onOff, withKnobs, type StoryModule } from '@/developer/catalogue/story';

import { Colors } from '../tokens/colors';
import { BaseCheckBox } from './BaseCheckBox';
import { MultiToggle } from './MultiToggle';
import { StandardCheckBox } from './StandardCheckBox';
import { StandardCheckBoxGroup } from './StandardCheckBoxGroup';
import { StandardRadioButton } from './StandardRadioButton';
import { StandardRadioGroup, type Option } from './StandardRadioGroup';

const nothing = () => undefined;
const appearance = choice('Appearance', { appearance_small: 'small', appearance_medium: 'medium' } as const);
const useRedBorder = onOff('Red border');
const options = [
  { value: 1, label: 'TRANSLATION.YES' },
  { value: 0, label: 'TRANSLATION.NO' },
] as const;

const neverRight: ValidatorRule[] = [
  {
    function() {
      throw 'Error';
    },
  },
];

function CheckBoxGroup(props: { useRedBorder: boolean }) {
  const [selected, setSelected] = useState<(0 | 1)[]>([]);
  return (
    <StandardCheckBoxGroup
      {...props}
      options={options}
      selected={selected}
      onSelected={setSelected}
      validators={neverRight}
      validationVisible
    />
  );
}

function RadioGroup(props: { flexRow: boolean }) {
  const [selected, setSelected] = useState<Option<0 | 1>>();
  return <StandardRadioGroup<Option<0 | 1>> aria-label="OK?" {...props} options={options} selected={selected} onSelected={setSelected} />;
}

export const selectionStories: StoryModule = {
  kind: 'Selections',
  wrappers: [Center],
  stories: {
    BaseCheckBox: withKnobs({ checked: onOff('Checked'), appearance, useRedBorder }, BaseCheckBox),
    StandardCheckBox: withKnobs({ appearance, useRedBorder, labelled: onOff('With label') }, ({ labelled, ...props }) => (
      <StandardCheckBox {...props} aria-label="OK" label={labelled ? 'TRANSLATION.OK' : undefined} onSelectChanged={nothing} />
    )),
    StandardCheckBoxGroup: withKnobs({ useRedBorder }, CheckBoxGroup),
    StandardRadioButton: withKnobs({ selected: onOff('Selected') }, props => (
      <StandardRadioButton {...props} index={0} label="TRANSLATION.OK" onSelectedIndex={nothing} />
    )),
    StandardRadioGroup: withKnobs({ flexRow: onOff('Row', true) }, RadioGroup),
  },
};

function Toggle({ ids }: { ids: readonly string[] }) {
  const [index, setIndex] = useState(0);
  return (
    <MultiToggle
      aria-label="OK?"
      options={ids.map(id => ({ id, label: 'TRANSLATION.OK' }))}
      selectedOptionIndex={index}
      onPressOption={setIndex}
    />
  );
}

export const multiToggleStories: StoryModule = {
  kind: 'MultiToggle',
  wrappers: [({ children }) => <View style={{ padding: 40, backgroundColor: Colors.white }}>{children}</View>],
  stories: {
    '2 options': () => <Toggle ids={['1', '2']} />,
    '3 options': () => <Toggle ids={['1', '2', '3']} />,
  },
};
