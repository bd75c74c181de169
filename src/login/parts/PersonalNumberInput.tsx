import { useEffect, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import { useValidatedValue } from '@/core/validation/useValidatedValue';
import { BaseTextInput, type BaseTextInputProps } from '@/design-system/inputs/BaseTextInput';
import { InputValidationIcon } from '@/design-system/inputs/InputValidationIcon';
import { StandardValidation } from '@/design-system/inputs/StandardValidation';
import { formatStringWithHyphen } from '@/design-system/links/StringUtils';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { useTranslate } from '@/localisation/useTranslate';

interface PersonalNumberInputProps extends Omit<BaseTextInputProps, 'style'> {
  validators: readonly ValidatorRule[];
  /** The text to start from. */
  value: string;
  /** Receives the number with its hyphen. */
  onChangeText: (text: string) => void;
  validationVisible: boolean;
  onValidatePersonalNumber: (valid: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Takes a Swedish personal number and sets its hyphen while the patient types. */
export function PersonalNumberInput({
  validators,
  value,
  onChangeText,
  validationVisible,
  onValidatePersonalNumber,
  style,
  onFocus,
  onBlur,
  ...rest
}: PersonalNumberInputProps) {
  const translate = useTranslate();
  const [text, setText, { valid, label }] = useValidatedValue(value, validators);
  const [focused, setFocused] = useState(false);
  const errorShown = validationVisible && !valid;

  useEffect(() => onValidatePersonalNumber(valid), [valid, onValidatePersonalNumber]);

  function change(next: string) {
    const formatted = formatStringWithHyphen(next.replace(/[^\d-]/g, '')); // many write a blank between the groups
    setText(formatted);
    onChangeText(formatted);
  }

  return (
    <StandardValidation validationError={label} validationVisible={errorShown} style={style}>
      <BaseTextInput
        aria-label={translate('TRANSLATION.SIGNUP.ANOTHER_DEVICE.NAME')}
        translatePlaceholder="TRANSLATION.SIGNUP.ANOTHER_DEVICE.PLACEHOLDER"
        autoComplete="off"
        autoCorrect={false}
        keyboardType="numeric"
        returnKeyType="done"
        {...rest}
        value={text}
        invalid={errorShown}
        onChangeText={change}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={styles.box}
      >
        <InputValidationIcon validationErrorVisible={errorShown} showClearButton={focused && text !== ''} onClearInput={() => change('')} />
      </BaseTextInput>
    </StandardValidation>
  );
}

const styles = StyleSheet.create({ box: { paddingLeft: 52, marginBottom: SpacingScale.md2 } });
