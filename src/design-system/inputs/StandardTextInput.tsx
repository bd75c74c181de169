import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import { useValidatedValue } from '@/core/validation/useValidatedValue';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { SpacingScale } from '../tokens/spacing';
import { Subtitle } from '../typography/Subtitle';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { ErrorPicture } from './ErrorPicture';
import { InputValidationIcon } from './InputValidationIcon';
import { StandardValidation } from './StandardValidation';

interface StandardTextInputProps extends Omit<BaseTextInputProps, 'icon' | 'children'> {
  validators?: readonly ValidatorRule[];
  onValidate?(valid: boolean): void;
  /** Whether the field may show its error. */
  validationVisible?: boolean;
  onValidationVisible?(visible: boolean): void;
  label?: string;
  translateLabel?: TranslationKey;
  /** Shows the error picture inside the box. */
  icon?: boolean;
  /** Shows the error picture in front of the message. */
  iconForErrorMessage?: boolean;
  showClearButton?: boolean;
}

const noRules: readonly ValidatorRule[] = [];

/** The general validated field. It holds what is typed, and follows a `value` that the form changes by itself. */
export function StandardTextInput({
  value = '',
  validators = noRules,
  onChangeText,
  onValidate,
  validationVisible = false,
  onValidationVisible,
  label,
  translateLabel,
  icon = false,
  iconForErrorMessage = false,
  showClearButton = false,
  style,
  ...rest
}: StandardTextInputProps) {
  const translate = useTranslate();
  const [text, setText, result] = useValidatedValue(value, validators);
  const [drawn, setDrawn] = useState({ value, text });
  if (drawn.value !== value || drawn.text !== text) {
    setDrawn({ value, text });
    // A value that changes together with the text is what the form has made of it, such as 7 of "7,". It must not replace what the patient
    // is typing.
    if (drawn.text === text) setText(value);
  }
  const errorShown = validationVisible && !result.valid;
  const heading = translateLabel ? translate(translateLabel) : label;
  const { flex } = StyleSheet.flatten(style) ?? {};

  // Before the screen is drawn, so that a form never shows a state that its fields have already left.
  const reportValidity = useEffectEvent(() => onValidate?.(result.valid));
  useLayoutEffect(() => reportValidity(), [result]);
  const reportVisibility = useEffectEvent(() => onValidationVisible?.(errorShown));
  useLayoutEffect(() => reportVisibility(), [errorShown]);

  function change(next: string) {
    setText(next);
    onChangeText?.(next);
  }

  const errorPicture = icon && errorShown ? <ErrorPicture /> : null;
  return (
    <StandardValidation
      validationError={result.label}
      validationVisible={errorShown}
      validationIconVisible={iconForErrorMessage}
      style={[errorShown && styles.roomForMessage, flex !== undefined && { flex }]}
    >
      {heading && <Subtitle>{heading}</Subtitle>}
      <BaseTextInput
        testID="inputField"
        {...(heading && { 'aria-label': heading })}
        invalid={errorShown}
        {...rest}
        style={style}
        value={text}
        onChangeText={change}
      >
        {showClearButton ? (
          <InputValidationIcon validationErrorVisible={errorShown} showClearButton onClearInput={() => change('')} />
        ) : (
          errorPicture
        )}
      </BaseTextInput>
    </StandardValidation>
  );
}

const styles = StyleSheet.create({
  roomForMessage: { paddingBottom: SpacingScale.md2 },
});
