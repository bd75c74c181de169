import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { validate, type ValidatorRule } from '@/core/validation/rules';
import { useTranslate } from '@/localisation/useTranslate';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { RequiredValidator } from '../validators/RequiredValidator';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { DateHelp } from './DateHelp';
import { InputValidationIcon } from './InputValidationIcon';
import { StandardValidation } from './StandardValidation';

interface DateInputDisabledProps extends Omit<BaseTextInputProps, 'style' | 'icon' | 'children'> {
  onPress?(): void;
  onValidate?(valid: boolean): void;
  showValidationErrors?: boolean;
  showHelpText?: boolean;
  style?: StyleProp<ViewStyle>;
}

const rules: ValidatorRule[] = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' }];

/** Looks like a date field and is one button, which lets the caller open the date picker. */
export function DateInputDisabled({
  onPress,
  value,
  onValidate,
  showValidationErrors = false,
  showHelpText = false,
  translatePlaceholder = 'TRANSLATION.INPUT_PLACEHOLDER.DATE_OF_BIRTH',
  style,
  ...rest
}: DateInputDisabledProps) {
  const translate = useTranslate();
  const name = rest['aria-label'] ?? translate(translatePlaceholder);
  const { valid, label } = validate(value, rules);
  const errorShown = showValidationErrors && !valid;
  useEffect(() => onValidate?.(valid), [valid, onValidate, value]);

  return (
    <View>
      <View style={style}>
        <StandardValidation validationError={label} validationVisible={errorShown} style={styles.field}>
          <View aria-hidden style={styles.untouchable}>
            <BaseTextInput
              testID="birthdateInput"
              translatePlaceholder={translatePlaceholder}
              placeholderTextColor={blue._100}
              textAlign="center"
              {...rest}
              value={value ?? ''}
              editable={false}
              tabIndex={-1}
              style={styles.box}
            >
              <InputValidationIcon validationErrorVisible={errorShown} />
            </BaseTextInput>
          </View>
        </StandardValidation>
        {/* Lies over the field: a text field inside a button confuses screen readers. */}
        <KeyboardDismissingPressable
          aria-label={[name, value].filter(Boolean).join(', ')}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      </View>
      {showHelpText && <DateHelp />}
    </View>
  );
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  field: { marginBottom: SpacingScale.sm },
  box: { minWidth: 150, width: '100%', marginBottom: SpacingScale.md, borderColor: blue._10 },
});
