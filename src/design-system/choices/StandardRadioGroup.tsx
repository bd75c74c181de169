import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import { useValidatedValue } from '@/core/validation/useValidatedValue';

import { useFollow } from '../forms/useFollow';
import { StandardValidation } from '../inputs/StandardValidation';
import { SpacingScale } from '../tokens/spacing';
import type { Labelled } from './ChoiceLabel';
import { StandardRadioButton } from './StandardRadioButton';
import { useReportedValidity, type ValidityReports } from './useReportedValidity';

/** One answer of a group. */
export interface Option<Value = string | number | boolean> extends Labelled {
  value: Value;
}

interface StandardRadioGroupProps<Choice extends Option> extends ValidityReports {
  /** The question. */
  'aria-label': string | undefined;
  options: readonly Choice[];
  /** One of `options` itself, not a copy of it. */
  selected?: Choice;
  onSelected?: (option: Choice) => void;
  validators?: readonly ValidatorRule[];
  /** Side by side, or one under another when false. */
  flexRow?: boolean;
  style?: StyleProp<ViewStyle>;
}

const noRules: readonly ValidatorRule[] = [];

const positionOf = <Choice,>(options: readonly Choice[], selected: Choice | undefined) => {
  const position = selected === undefined ? -1 : options.indexOf(selected);
  return position === -1 ? undefined : position;
};

/** One answer out of a few. */
export function StandardRadioGroup<Choice extends Option>({
  'aria-label': question,
  options,
  selected,
  onSelected,
  validators = noRules,
  flexRow = true,
  style,
  ...reports
}: StandardRadioGroupProps<Choice>) {
  const [position, setPosition, { valid, label }] = useValidatedValue(positionOf(options, selected), validators);
  const errorShown = useReportedValidity(valid, reports);

  useFollow(selected, option => setPosition(positionOf(options, option)));

  function select(index: number) {
    const option = options[index];
    if (!option) return;
    setPosition(index);
    onSelected?.(option);
  }

  return (
    <StandardValidation
      validationError={label}
      validationVisible={errorShown}
      validationIconVisible
      style={[styles.group, errorShown && styles.roomForMessage, style]}
    >
      <View role="radiogroup" aria-label={question} style={[styles.options, flexRow && styles.row]}>
        {options.map((option, index) => (
          <StandardRadioButton
            key={String(option.value)}
            index={index}
            selected={index === position}
            label={option.label}
            translatedLabel={option.translatedLabel}
            onSelectedIndex={select}
            testID={`standardRadioButton-${option.value}`}
            useRedBorder={errorShown}
          />
        ))}
      </View>
    </StandardValidation>
  );
}

const styles = StyleSheet.create({
  group: { flexGrow: 1 },
  roomForMessage: { paddingBottom: SpacingScale.md },
  options: { flexGrow: 1 },
  row: { flexDirection: 'row' },
});
