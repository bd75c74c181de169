import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { validate, type ValidatorRule } from '@/core/validation/rules';

import { SpacingScale } from '../tokens/spacing';
import { Subtitle } from '../typography/Subtitle';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { StandardValidation } from './StandardValidation';
import { useShowValidation } from './useShowValidation';

interface LabelledTextInputProps extends BaseTextInputProps {
  label?: string;
  validators?: readonly ValidatorRule[];
}

/** The box that text is typed into, with a heading above it and the message of its rules below it where these are given. The caller holds the text. */
export function LabelledTextInput({ label, validators, ...rest }: LabelledTextInputProps) {
  return label || validators ? <CheckedTextInput label={label} validators={validators} {...rest} /> : <BaseTextInput {...rest} />;
}

function CheckedTextInput({ label, validators = [], onFocus, onBlur, ...rest }: LabelledTextInputProps) {
  const [focused, setFocused] = useState(false);
  const result = validate(rest.value ?? '', validators);
  const errorShown = useShowValidation(result.valid, focused, false);

  return (
    <StandardValidation
      validationError={result.label}
      validationVisible={errorShown}
      style={validators.length > 0 && styles.roomForMessage}
    >
      {label && <Subtitle>{label}</Subtitle>}
      <BaseTextInput
        {...(label && { 'aria-label': label })}
        invalid={errorShown}
        {...rest}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
    </StandardValidation>
  );
}

const styles = StyleSheet.create({
  // Always there: the message appears as the patient presses something below, which would otherwise move away from the press.
  roomForMessage: { paddingBottom: SpacingScale.md2 },
});
