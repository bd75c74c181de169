import type { ValidatorRule } from '@/core/validation/rules';

import { CharacterCountValidator } from '../validators/CharacterCountValidator';
import { NumberValidator } from '../validators/NumberValidator';
import { ignoringSeparators, withoutSeparators } from '../validators/phoneNumber';
import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

interface PhoneNumberInputProps extends FieldProps {
  initialValue?: string | null;
  iconVisible?: boolean;
  additionalValidators?: readonly ValidatorRule[];
}

const rules = ignoringSeparators([
  { function: CharacterCountValidator.validate, args: { min: 1, max: 14 }, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' },
  { function: NumberValidator.isNumeric, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' },
]);

/** Shows `initialValue`, also when it changes later. */
export function PhoneNumberInput({ initialValue, iconVisible = true, additionalValidators, ...rest }: PhoneNumberInputProps) {
  return (
    <ValidatedTextInput
      picture={iconVisible ? 'phone' : undefined}
      heldText={initialValue}
      validators={additionalValidators ? [...rules, ...additionalValidators] : rules}
      reported={withoutSeparators}
      translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.PHONENUMBER_PLACEHOLDER"
      keyboardType="phone-pad"
      autoComplete="tel"
      maxLength={30} // room for separators
      textAlign="left"
      testID="phoneNumberInput"
      {...rest}
    />
  );
}
