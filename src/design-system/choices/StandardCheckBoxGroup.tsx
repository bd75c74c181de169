import type { StyleProp, ViewStyle } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import { useValidatedValue } from '@/core/validation/useValidatedValue';

import { useFollow } from '../forms/useFollow';
import { StandardValidation } from '../inputs/StandardValidation';
import { FormStyles } from './FormStyles';
import { StandardCheckBox } from './StandardCheckBox';
import type { Option } from './StandardRadioGroup';
import { useReportedValidity, type ValidityReports } from './useReportedValidity';

interface StandardCheckBoxGroupProps<Value extends Option['value']> extends ValidityReports {
  options?: readonly Option<Value>[];
  /** The values that the form holds; the boxes follow them. */
  selected?: readonly Value[];
  onSelected?: (values: Value[]) => void;
  validators?: readonly ValidatorRule[];
  useRedBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

const noRules: readonly ValidatorRule[] = [];

/** Ignores the order: the form may keep another one than the patient's. */
const areSame = (some: readonly unknown[], others: readonly unknown[]) =>
  some.length === others.length && some.every(value => others.includes(value));

/** Any number of answers, reported in the order in which they were ticked. */
export function StandardCheckBoxGroup<Value extends Option['value']>({
  options = [],
  selected = [],
  onSelected,
  validators = noRules,
  useRedBorder = false,
  style,
  ...reports
}: StandardCheckBoxGroupProps<Value>) {
  const [values, setValues, { valid, label }] = useValidatedValue<readonly Value[]>(selected, validators);
  useFollow(selected, held => setValues(areSame(held, values) ? values : held), areSame);
  const errorShown = useReportedValidity(valid, reports);

  function change(value: Value, checked: boolean) {
    const next = checked ? [...values, value] : values.filter(held => held !== value);
    setValues(next);
    onSelected?.(next);
  }

  return (
    <StandardValidation
      validationError={label}
      validationVisible={errorShown}
      validationIconVisible
      style={[style, errorShown && FormStyles.errorMessage]}
    >
      {options.map(option => (
        <StandardCheckBox
          key={String(option.value)}
          selected={values.includes(option.value)}
          label={option.label}
          translatedLabel={option.translatedLabel}
          onSelectChanged={checked => change(option.value, checked)}
          useRedBorder={useRedBorder && errorShown}
        />
      ))}
    </StandardValidation>
  );
}
