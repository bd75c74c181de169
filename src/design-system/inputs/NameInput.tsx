import type { ValidatorRule } from '@/core/validation/rules';

import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

interface NameInputProps extends FieldProps {
  type: 'first' | 'last' | 'preferred';
  iconVisible?: boolean;
  additionalValidators?: readonly ValidatorRule[];
}

const kinds = {
  first: { translatePlaceholder: 'TRANSLATION.CREATE_ACCOUNT.NAME_PLACEHOLDER', autoComplete: 'given-name', testID: 'firstNameInput' },
  last: { translatePlaceholder: 'TRANSLATION.CREATE_ACCOUNT.LASTNAME_PLACEHOLDER', autoComplete: 'family-name', testID: 'lastNameInput' },
  preferred: {
    translatePlaceholder: 'TRANSLATION.CREATE_ACCOUNT.PREFERREDNAME_PLACEHOLDER',
    autoComplete: 'off',
    testID: 'lastNameInput',
  },
} as const;

const noRules: readonly ValidatorRule[] = [];

/** Shows `value`, also when it changes later. */
export function NameInput({ type, value, iconVisible = true, additionalValidators = noRules, ...rest }: NameInputProps) {
  return (
    <ValidatedTextInput
      picture={iconVisible ? 'user' : undefined}
      heldText={value}
      validators={additionalValidators}
      autoCapitalize="words"
      autoCorrect={false}
      textAlign="left"
      {...kinds[type]}
      {...rest}
    />
  );
}
