import type { KeyboardTypeOptions } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';

import { PatternValidator } from '../validators/PatternValidator';
import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

export interface ZipCodeFormat {
  maxLength: number;
  /** What a whole postcode matches. */
  regexp: RegExp;
  /** "default" brings letters, and with them a postcode that is reported in capitals. */
  keyboardType: KeyboardTypeOptions;
}

interface ZipCodeInputProps extends FieldProps {
  format: ZipCodeFormat;
  initialValue?: string | undefined;
  onChangeText(text: string): void;
  additionalValidators?: readonly ValidatorRule[];
}

/** Without the additional blanks of a pasted postcode. */
const plain = (text: string) => text.trim().replaceAll(/\s+/g, ' ');

export function ZipCodeInput({ format, initialValue, additionalValidators = [], showValidation = false, ...rest }: ZipCodeInputProps) {
  const { keyboardType, maxLength, regexp } = format;
  return (
    <ValidatedTextInput
      picture="pin"
      heldText={initialValue}
      validators={[
        ...additionalValidators,
        {
          function: value => PatternValidator.validate(plain(String(value)), { regexp }),
          label: 'TRANSLATION.INPUT_VALIDATOR.INVALID_ZIP_CODE',
        },
      ]}
      reported={text => (keyboardType === 'default' ? plain(text).toUpperCase() : text)}
      showValidation={showValidation}
      translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.ZIP_CODE_PLACEHOLDER"
      keyboardType={keyboardType}
      maxLength={maxLength}
      autoComplete="postal-code"
      autoCapitalize="none"
      autoCorrect={false}
      testID="zipCodeInput"
      {...rest}
    />
  );
}
