import type { ValidatorRule } from '@/core/validation/rules';

import { phoneNumberRules, withoutSeparators } from '../validators/phoneNumber';
import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

interface PhoneNumberInputProps extends FieldProps {
  initialValue?: string | null;
  iconVisible?: boolean;
  additionalValidators?: readonly ValidatorRule[];
}

/** Shows `initialValue`, also when it changes later. */
export function PhoneNumberInput({ initialValue, iconVisible = true, additionalValidators, ...rest }: PhoneNumberInputProps) {
  return (
    <ValidatedTextInput
      picture={iconVisible ? 'phone' : undefined}
      heldText={initialValue}
      validators={additionalValidators ? [...phoneNumberRules, ...additionalValidators] : phoneNumberRules}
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
