import type { ValidatorRule } from '@/core/validation/rules';

import { CharacterCountValidator } from '../validators/CharacterCountValidator';
import { NumberValidator } from '../validators/NumberValidator';
import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

interface PhoneNumberInputProps extends FieldProps {
  initialValue?: string | null;
  iconVisible?: boolean;
  additionalValidators?: readonly ValidatorRule[];
}

/** The form in which a number is sent: "+46 70-123" becomes "+4670123". */
const withoutSeparators = (text: string) => text.replace(/(?!^\+)[^a-z0-9]/gi, '');

/** Blanks alone count as a number, and nothing would be left of them to send. */
function holdsDigit(value: unknown) {
  if (!/\d/.test(withoutSeparators(String(value)))) throw 'PhoneNumberInput.noDigit';
}

const rules: ValidatorRule[] = [
  { function: CharacterCountValidator.validate, args: { min: 1, max: 14 }, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' },
  { function: NumberValidator.isNumeric, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' },
  { function: holdsDigit, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' },
];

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
      maxLength={15}
      textAlign="left"
      testID="phoneNumberInput"
      {...rest}
    />
  );
}
