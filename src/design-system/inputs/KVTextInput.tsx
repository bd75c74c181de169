import { useEffect, useId, useMemo, useState } from 'react';
import { StyleSheet, TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { validate, type ValidatorRule } from '@/core/validation/rules';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';

import { LiveMessage } from '../content/LiveMessage';
import { useFollow } from '../forms/useFollow';
import { Glyph, type GlyphName } from '../icons/Glyph';
import { Colors, blue, dark_blue, red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodySmall } from '../typography/BodySmall';
import { Caption } from '../typography/Caption';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';
import { getMaxFontSizeMultiplier } from '../typography/getMaxFontSizeMultiplier';
import { wayOut } from './BaseTextInput';
import { ErrorPicture } from './ErrorPicture';

export interface FieldReport {
  /** Null while the patient has changed nothing in a field that started from null: nothing is stored yet. */
  value: string | null;
  valid: boolean;
}

/** What a form holds for a field that has not reported yet. */
export const EMPTY_VALID: FieldReport = { value: '', valid: true };

interface KVTextInputProps extends Pick<TextInputProps, 'autoComplete' | 'keyboardType' | 'onChangeText'> {
  testID?: string;
  header?: TranslationKey;
  /** A later change replaces what the field holds. */
  initialValue?: string | null;
  editable?: boolean;
  placeholderKey?: TranslationKey;
  style?: StyleProp<ViewStyle>;
  icon?: GlyphName;
  validators?: readonly ValidatorRule[];
  showValidation?: boolean;
  onUpdate?(report: FieldReport): void;
}

const noRules: readonly ValidatorRule[] = [];
const { fontSize, fontFamily, letterSpacing } = TypographyStyles[TypographyType.BODY];

/** A field that reports its text and its validity together. */
export function KVTextInput({
  testID,
  header,
  initialValue = '',
  editable = true,
  placeholderKey,
  style,
  icon,
  validators = noRules,
  showValidation = false,
  onUpdate,
  onChangeText,
  ...keyboard
}: KVTextInputProps) {
  const translate = useTranslate();
  const errorId = useId();
  const [value, setValue] = useState(initialValue);
  useFollow(initialValue, setValue);
  const [focused, setFocused] = useState(false);
  const { valid, label } = validate(value, validators);
  const errorShown = showValidation && !valid;
  const placeholder = placeholderKey && translate(placeholderKey);

  // Must stay the same object while nothing has changed: else a form that stores it and passes a new `onUpdate` would redraw for ever.
  const report = useMemo(() => ({ value, valid }), [value, valid]);
  useEffect(() => onUpdate?.(report), [report, onUpdate]);

  function change(text: string) {
    setValue(text);
    onChangeText?.(text);
  }

  return (
    <View testID={testID} style={style}>
      {header && <BodySmall translate={header} style={styles.header} />}
      <View style={[styles.box, editable && styles.editable, focused && styles.focused, errorShown && styles.wrong]}>
        {/* The field fills the box and its pictures lie over it, so that a touch anywhere in the box leads into the text. */}
        <TextInput
          {...keyboard}
          inputAccessoryViewButtonLabel={translate(wayOut())}
          testID="textInput"
          value={value ?? ''}
          onChangeText={change}
          editable={editable}
          placeholder={placeholder}
          placeholderTextColor={dark_blue._40}
          aria-label={header ? translate(header) : placeholder}
          {...(errorShown && { 'aria-invalid': true, 'aria-describedby': errorId })}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          maxFontSizeMultiplier={getMaxFontSizeMultiplier(fontSize)}
          style={[styles.field, icon && styles.afterIcon, errorShown && styles.beforeMark]}
        />
        {icon && (
          <View style={[styles.picture, styles.icon]}>
            <Glyph name={icon} size={16} color={focused ? blue._100 : dark_blue._40} />
          </View>
        )}
        {errorShown && (
          <View style={[styles.picture, styles.mark]}>
            <ErrorPicture size={16} />
          </View>
        )}
      </View>
      {errorShown && label && (
        <LiveMessage id={errorId}>
          <Caption translate={label} color={red._100} style={styles.message} />
        </LiveMessage>
      )}
    </View>
  );
}

const besidePicture = SpacingScale.md + 16 + SpacingScale.sm;

const styles = StyleSheet.create({
  header: { marginLeft: SpacingScale.md, marginBottom: SpacingScale.xsm },
  box: { backgroundColor: Colors.white, borderRadius: SpacingScale.sm, borderWidth: 1, borderColor: 'transparent' },
  editable: { borderColor: dark_blue._30 },
  focused: { borderColor: blue._100 },
  wrong: { borderColor: red._100 },
  field: {
    minHeight: 44,
    paddingVertical: SpacingScale.sm2,
    paddingHorizontal: SpacingScale.md,
    fontSize,
    fontFamily,
    letterSpacing,
    color: dark_blue._90,
    outlineStyle: 'solid',
    outlineWidth: 0, // the box shows the focus, in place of the browser
  },
  afterIcon: { paddingLeft: besidePicture },
  beforeMark: { paddingRight: besidePicture },
  picture: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  icon: { left: SpacingScale.md },
  mark: { right: SpacingScale.md },
  message: { marginTop: SpacingScale.sm },
});
