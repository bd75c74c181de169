import { useEffect, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { ValidatorRule } from '@/core/validation/rules';
import type { TranslationParams } from '@/localisation/translate';

import { useFollow } from '../forms/useFollow';
import { Glyph, type GlyphName } from '../icons/Glyph';
import { dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { InputValidationIcon } from './InputValidationIcon';
import { StandardValidation } from './StandardValidation';
import { useValidatedField } from './useValidatedField';

/** What the fields for e-mail, names, passwords, phone numbers and postcodes take from a form. */
export interface FieldProps extends Omit<BaseTextInputProps, 'style' | 'icon' | 'children'> {
  /** The form's wish to show errors also in fields that have not been visited. */
  showValidation?: boolean;
  onValidationChange?(valid: boolean): void;
  /** The look of the whole field with its message. */
  style?: StyleProp<ViewStyle>;
}

interface ValidatedTextInputProps extends FieldProps {
  /** Tells at a glance what the field asks for. */
  picture?: GlyphName;
  validators: readonly ValidatorRule[];
  /** The text to start from; a later change replaces what the field holds, as when a stored value arrives late. */
  heldText?: string | null;
  /** The form in which a text reaches the caller. */
  reported?(text: string): string;
  messageParams?: TranslationParams;
  /** Stands at the right end of a filled field that is neither in use nor wrong. */
  atRest?: ReactNode;
}

/** The recipe behind the ready-made fields. It holds its text, so that typing redraws nothing else. */
export function ValidatedTextInput({
  picture,
  validators,
  heldText,
  reported = text => text,
  messageParams,
  atRest,
  showValidation = true,
  onValidationChange,
  onChangeText,
  onFocus,
  onBlur,
  editable = true,
  style,
  ...rest
}: ValidatedTextInputProps) {
  const { text, setText, valid, label, focused, setFocused, errorShown } = useValidatedField(heldText ?? '', validators, showValidation);
  const showsError = errorShown && editable;
  useFollow(heldText, held => setText(held ?? ''));

  useEffect(() => onValidationChange?.(valid), [valid, onValidationChange]);

  function change(next: string) {
    setText(next);
    onChangeText?.(reported(next));
  }

  const resting = text !== '' && !focused && !showsError;
  return (
    <StandardValidation validationError={label} validationErrorParams={messageParams} validationVisible={showsError} style={style}>
      <BaseTextInput
        icon={picture && <Glyph name={picture} size={22} color={dark_blue._50} />}
        value={text}
        editable={editable}
        invalid={showsError}
        {...rest}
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
        {editable &&
          (resting && atRest ? (
            atRest
          ) : (
            <InputValidationIcon
              validationErrorVisible={showsError}
              showClearButton={text !== '' && focused}
              onClearInput={() => change('')}
            />
          ))}
      </BaseTextInput>
    </StandardValidation>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', marginBottom: SpacingScale.md },
});
