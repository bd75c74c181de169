import { StyleSheet, View } from 'react-native';

import { validate } from '@/core/validation/rules';
import { FormStyles } from '@/design-system/choices/FormStyles';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardCheckBoxGroup } from '@/design-system/choices/StandardCheckBoxGroup';
import { StandardValidation } from '@/design-system/inputs/StandardValidation';
import { capitalizeFirstLetter } from '@/design-system/links/StringUtils';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import { useTranslate } from '@/localisation/useTranslate';

import { changeFinger, fingerJointRules, fingers, hands, noJoint, readJoints } from './fingerJoints';
import type { FormAnswer } from './questionForm';

interface FingerSelectionProps {
  stored: FormAnswer;
  marked: boolean;
  onAnswer: (entries: string[]) => void;
}

const jointRules = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.SPECIFIC_JOINT' }] as const;

/** Which joints of which fingers hurt. */
export function FingerSelection({ stored, marked, onAnswer }: FingerSelectionProps) {
  const translate = useTranslate();
  const entries = readJoints(stored);
  const { label: error } = validate(entries, fingerJointRules);

  return (
    <StandardValidation
      validationError={error}
      validationVisible={marked}
      validationIconVisible
      style={marked && error && FormStyles.errorMessage}
    >
      {hands.map(hand => {
        const handName = capitalizeFirstLetter(translate(hand.label));
        return (
          <View key={hand.value} role="group" aria-label={handName}>
            <H5 style={styles.heading}>{handName}</H5>
            {fingers.map(({ value, label, joints }) => {
              const finger = `${hand.value}_${value}`;
              return (
                <View key={value}>
                  <StandardCheckBox
                    testID={`standardCheckBox-${value}`}
                    label={label}
                    selected={entries.includes(finger)}
                    onSelectChanged={ticked => onAnswer(changeFinger(entries, finger, ticked ? [] : undefined))}
                  />
                  {entries.includes(finger) && (
                    <View role="group" aria-label={translate(label)} style={styles.joints}>
                      <StandardCheckBoxGroup
                        options={joints}
                        selected={joints.map(joint => joint.value).filter(joint => entries.includes(`${finger}_${joint}`))}
                        validators={jointRules}
                        validationVisible={marked}
                        onSelected={chosen => onAnswer(changeFinger(entries, finger, chosen))}
                      />
                    </View>
                  )}
                </View>
              );
            })}
          </View>
        );
      })}
      <H5 translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.NONE" style={styles.heading} />
      <StandardCheckBox
        testID="standardCheckBox-none"
        label="TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.NONE"
        selected={entries.includes(noJoint)}
        onSelectChanged={ticked => onAnswer(ticked ? [...entries, noJoint] : entries.filter(entry => entry !== noJoint))}
      />
    </StandardValidation>
  );
}

const styles = StyleSheet.create({ heading: { marginVertical: SpacingScale.sm }, joints: { marginLeft: SpacingScale.xl } });
