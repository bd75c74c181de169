import { useState } from 'react';

import { plainEntry } from '@/core/validation/plainEntry';
import type { ValidatorRule } from '@/core/validation/rules';

import { EmailValidator } from '../validators/EmailValidator';
import { RequiredValidator } from '../validators/RequiredValidator';
import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

type EmailInputProps = Pick<
  FieldProps,
  | 'ref'
  | 'value'
  | 'testID'
  | 'style'
  | 'autoFocus'
  | 'editable'
  | 'showValidation'
  | 'onChangeText'
  | 'onValidationChange'
  | 'onSubmitEditing'
  | 'onFocus'
  | 'onBlur'
>;

const rules: ValidatorRule[] = [
  { function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' },
  {
    function: value => EmailValidator.validate(plainEntry(String(value))),
    label: 'TRANSLATION.INPUT_VALIDATOR.INVALID_EMAIL',
  },
];

/** `value` is the text that it starts with. */
export function EmailInput({ value, showValidation = false, ...rest }: EmailInputProps) {
  // Only the first value counts: a form that trims or corrects what it stores must not change what is being typed.
  const [start] = useState(value);
  return (
    <ValidatedTextInput
      picture="email"
      heldText={start}
      validators={rules}
      reported={plainEntry}
      showValidation={showValidation}
      translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.EMAIL_PLACEHOLDER"
      keyboardType="email-address"
      autoComplete="email"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="next"
      {...rest}
    />
  );
}
