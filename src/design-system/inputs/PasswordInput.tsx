import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue } from '../tokens/colors';
import { BodyBold } from '../typography/BodyBold';
import { CharacterCountValidator } from '../validators/CharacterCountValidator';
import { ValidatedTextInput, type FieldProps } from './ValidatedTextInput';

interface PasswordInputProps extends FieldProps {
  additionalValidators?: readonly ValidatorRule[];
}

const length = { min: 8, max: 24 };
const lengthRule: ValidatorRule = {
  function: CharacterCountValidator.validate,
  args: length,
  label: 'TRANSLATION.INPUT_VALIDATOR.OUTSIDE_RANGE',
};
const lengthOnly = [lengthRule];

/** Always starts empty and hidden. */
export function PasswordInput({ additionalValidators, ...rest }: PasswordInputProps) {
  const [hidden, setHidden] = useState(true);

  return (
    <ValidatedTextInput
      picture="lock"
      validators={additionalValidators ? [...additionalValidators, lengthRule] : lengthOnly}
      messageParams={length}
      translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.PASSWORD_PLACEHOLDER"
      secureTextEntry={hidden}
      autoComplete="current-password"
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="next"
      atRest={
        <KeyboardDismissingPressable hitSlop={24} onPress={() => setHidden(!hidden)} style={styles.toggle}>
          <BodyBold
            translate={hidden ? 'TRANSLATION.CREATE_ACCOUNT.PASSWORD_SHOW' : 'TRANSLATION.CREATE_ACCOUNT.PASSWORD_HIDE'}
            color={blue._100}
          />
        </KeyboardDismissingPressable>
      }
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  toggle: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
