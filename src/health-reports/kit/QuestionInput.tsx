import { StyleSheet } from 'react-native';

import { validate } from '@/core/validation/rules';
import { FormStyles } from '@/design-system/choices/FormStyles';
import { PainScale } from '@/design-system/choices/PainScale';
import { StandardCheckBoxGroup } from '@/design-system/choices/StandardCheckBoxGroup';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { messageField } from '@/design-system/inputs/messageField';
import { stringToNumber, valueAsString } from '@/design-system/links/StringUtils';
import { useTranslate } from '@/localisation/useTranslate';

import { FingerSelection } from './FingerSelection';
import { PainSelection } from './PainSelection';
import type { QuestionProps } from './Question';
import { Rating } from './Rating';
import { rulesOf } from './readSection';

/** The control with which a question is answered. */
export function QuestionInput({ row, stored, shown, marked, onAnswer, onEntry }: QuestionProps) {
  const translate = useTranslate();
  const question = row.label ? translate(row.label, row.labelParams) : undefined;
  const validation = { validators: rulesOf(row), validationVisible: marked };

  switch (row.input) {
    case 'radio':
      return (
        <StandardRadioGroup
          {...validation}
          aria-label={question}
          options={row.options}
          selected={row.options.find(({ value }) => value === stored)}
          flexRow={row.sideBySide ?? false}
          onSelected={({ value }) => {
            if (value !== stored || row.clearsAgain) onAnswer(row, value);
          }}
        />
      );
    case 'boxes':
      return (
        <StandardCheckBoxGroup
          {...validation}
          options={row.options}
          selected={Array.isArray(stored) ? stored : []}
          useRedBorder={row.redBoxes}
          onSelected={values => onAnswer(row, values)}
        />
      );
    case 'scale':
      return (
        <PainScale
          {...validation}
          aria-label={question}
          testID={`painScale-${row.label}`}
          minText={row.min}
          maxText={row.max}
          redTextLeft={row.redTextLeft}
          selected={typeof stored === 'number' ? stored : undefined}
          painValueSelected={value => onAnswer(row, value)}
        />
      );
    case 'stars':
      return <Rating aria-label={question} grade={Number(stored ?? 0)} onGraded={grade => onAnswer(row, String(grade))} />;
    case 'number':
      return (
        <StandardTextInput
          {...validation}
          testID={`inputField-${row.label}`}
          aria-label={question}
          value={valueAsString(shown)}
          keyboardType="number-pad"
          inputMode="numeric"
          returnKeyType="done"
          maxLength={row.maxLength}
          icon
          style={FormStyles.input}
          onChangeText={text => {
            const number = stringToNumber(text);
            onAnswer(row, number);
            onEntry(row, { shown: text, stored: number, left: marked && !validate(text, row.rules).valid });
          }}
          onBlur={() => onEntry(row, { shown, stored, left: true })}
        />
      );
    case 'text':
      return (
        <StandardTextInput
          {...validation}
          testID={row.label ? `inputField-${row.label}` : 'inputField'}
          aria-label={question ?? (row.spokenLabel && translate(row.spokenLabel))}
          translatePlaceholder="TRANSLATION.FOLLOWUP_HEALTH_PAGE.FREE_TEXT_MEDICAL_INFORMATION.PLACEHOLDER"
          value={valueAsString(stored)}
          {...messageField}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          iconForErrorMessage
          style={FormStyles.multilineTextInput}
          inputStyle={[messageField.inputStyle, styles.threeLines]}
          onChangeText={text => onAnswer(row, text)}
        />
      );
    case 'painLocations':
      return (
        <PainSelection
          {...{ stored, shown, marked }}
          offersNone={row.offersNone}
          onAnswer={list => onAnswer(row, list)}
          onEntry={entry => onEntry(row, entry)}
        />
      );
    case 'fingerJoints':
      return <FingerSelection {...{ stored, marked }} onAnswer={list => onAnswer(row, list)} />;
  }
}

const styles = StyleSheet.create({ threeLines: { minHeight: 96 } });
