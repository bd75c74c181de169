import { StyleSheet, View } from 'react-native';

import { validate } from '@/core/validation/rules';
import { FormStyles } from '@/design-system/choices/FormStyles';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardCheckBoxGroup } from '@/design-system/choices/StandardCheckBoxGroup';
import { StandardValidation } from '@/design-system/inputs/StandardValidation';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import { useTranslate } from '@/localisation/useTranslate';

import {
  changeLocation,
  isKeptBack,
  locationOptions,
  noLocation,
  painLocationRules,
  readLocations,
  type PainLocation,
} from './painLocations';
import type { FormAnswer } from './questionForm';
import type { Entry } from './readSection';

interface PainSelectionProps {
  stored: FormAnswer;
  shown: FormAnswer;
  marked: boolean;
  offersNone?: boolean;
  onAnswer: (locations: PainLocation[]) => void;
  onEntry: (entry: Entry) => void;
}

const sides = [
  { value: 'left', label: 'TRANSLATION.LEFT' },
  { value: 'right', label: 'TRANSLATION.RIGHT' },
] as const;
const sideRules = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.LATERAL' }] as const;
const withNone = [...locationOptions, noLocation];

/** Where it hurts, and on which side. */
export function PainSelection({ stored, shown, marked, offersNone = false, onAnswer, onEntry }: PainSelectionProps) {
  const translate = useTranslate();
  const locations = readLocations(shown);
  const { label: error } = validate(locations, painLocationRules);

  function change(location: string, chosenSides?: readonly string[]) {
    const next = changeLocation(locations, location, chosenSides);
    if (isKeptBack(next, location)) onEntry({ shown: next, stored });
    else onAnswer(next);
  }

  return (
    <StandardValidation
      validationError={error}
      validationVisible={marked}
      validationIconVisible
      style={marked && error && FormStyles.errorMessage}
    >
      {(offersNone ? withNone : locationOptions).map(({ value, label, hasSides }) => {
        const records = locations.filter(({ location }) => location === value);
        return (
          <View key={value}>
            <StandardCheckBox
              testID={`standardCheckBox-${value}`}
              label={label}
              selected={records.length > 0}
              onSelectChanged={ticked => change(value, ticked ? [] : undefined)}
            />
            {hasSides && records.length > 0 && (
              <View role="group" aria-label={translate(label)} style={styles.sides}>
                <StandardCheckBoxGroup
                  options={sides}
                  selected={sides.map(side => side.value).filter(side => records.some(record => record.lateral_location === side))}
                  validators={sideRules}
                  validationVisible={marked}
                  useRedBorder
                  onSelected={chosen => change(value, chosen)}
                  style={styles.row}
                />
              </View>
            )}
          </View>
        );
      })}
    </StandardValidation>
  );
}

const styles = StyleSheet.create({
  sides: { marginLeft: SpacingScale.xl },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacingScale.md },
});
