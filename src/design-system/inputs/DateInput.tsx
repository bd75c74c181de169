import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';

import { SpacingScale } from '../tokens/spacing';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { DateHelp } from './DateHelp';
import { InputValidationIcon } from './InputValidationIcon';
import { StandardValidation } from './StandardValidation';
import { maskDate } from './dateMask';
import { useValidatedField } from './useValidatedField';

interface DateInputProps extends Omit<BaseTextInputProps, 'style' | 'icon' | 'children' | 'onChange' | 'onChangeText' | 'onBlur'> {
  /** Such as "DD/MM/YYYY": letters stand for digits, everything else is written by the field. */
  format: string;
  validators: readonly ValidatorRule[];
  onChange?(text: string): void;
  onValidate?(valid: boolean): void;
  onBlur?(): void;
  showValidationErrors?: boolean;
  showHelpText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A typed date. The field holds its text, starting from `value`. */
export function DateInput({
  format,
  validators,
  value = '',
  onChange,
  onValidate,
  onFocus,
  onBlur,
  showValidationErrors = false,
  showHelpText = false,
  style,
  ...rest
}: DateInputProps) {
  const { text, setText, valid, label, focused, setFocused, errorShown } = useValidatedField(value, validators, showValidationErrors);

  const report = useEffectEvent(() => onValidate?.(valid));
  useEffect(() => report(), [valid]);

  function change(next: string) {
    setText(next);
    onChange?.(next);
  }

  return (
    <View style={style}>
      <StandardValidation validationError={label} validationVisible={errorShown} style={styles.field}>
        <BaseTextInput
          testID="birthdateInput"
          translatePlaceholder="TRANSLATION.INPUT_PLACEHOLDER.DATE"
          keyboardType="numeric"
          textAlign="center"
          invalid={errorShown}
          {...rest}
          value={text}
          onChangeText={next => change(maskDate(next, text, format))}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={() => {
            onBlur?.();
            setFocused(false);
          }}
          style={styles.box}
        >
          <InputValidationIcon
            validationErrorVisible={errorShown}
            showClearButton={text !== '' && focused}
            onClearInput={() => change('')}
          />
        </BaseTextInput>
        {showHelpText && <DateHelp />}
      </StandardValidation>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingBottom: SpacingScale.md2 },
  box: { minWidth: 150, width: '100%' },
});
