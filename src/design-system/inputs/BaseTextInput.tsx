import { use, useState, type ComponentType, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type BlurEvent,
  type ColorValue,
  type FocusEvent,
  type ReturnKeyTypeOptions,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';
import { useTranslate } from '@/localisation/useTranslate';
import { goOnWriting } from '@/platform/focus';

import { LockedContext } from '../forms/Locked';
import { blue, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';
import { getMaxFontSizeMultiplier } from '../typography/getMaxFontSizeMultiplier';
import { ErrorIdContext } from './errorId';
import { limitedEntry, roomForBlanks } from './limitedEntry';

export interface BaseTextInputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Stands at the left inside the box; `children` stand at the right. */
  icon?: ReactNode;
  children?: ReactNode;
  translatePlaceholder?: TranslationKey;
  translatePlaceholderParams?: TranslationParams;
  variant?: TypographyType;
  textColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** The look of the box. */
  style?: StyleProp<ViewStyle>;
  /** The look of the text field in the box. */
  inputStyle?: StyleProp<TextStyle>;
  /** Tells screen readers that what is entered needs another look. */
  invalid?: boolean;
  /** The id of an `ErrorMessage`; a `StandardValidation` around the field needs none. */
  'aria-describedby'?: string;
  /** Takes the place of `TextInput`. */
  field?: ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
}

/** The label of the button that iPhones show above a number pad, which has no return key. */
export const wayOut = (returnKey?: ReturnKeyTypeOptions): TranslationKey =>
  returnKey === 'next' ? 'TRANSLATION.ONBOARDING.NEXT' : 'TRANSLATION.ONBOARDING.DONE';

/** The box that all text is typed into. */
export function BaseTextInput({
  icon,
  children,
  editable: isEditable = true,
  translatePlaceholder,
  translatePlaceholderParams,
  variant = TypographyType.BODY,
  textColor = dark_blue._70,
  backgroundColor = blue._5,
  style,
  textAlign,
  inputStyle,
  invalid,
  field: Field = TextInput,
  maxLength,
  onChangeText,
  onFocus,
  onBlur,
  ...rest
}: BaseTextInputProps) {
  const translate = useTranslate();
  const isLocked = use(LockedContext);
  const errorId = use(ErrorIdContext);
  const editable = isEditable && !isLocked;
  const [focused, setFocused] = useState(false);
  const { fontSize, fontFamily, letterSpacing } = TypographyStyles[variant];
  const placeholder = translatePlaceholder && translate(translatePlaceholder, translatePlaceholderParams);

  function enter(event: FocusEvent) {
    setFocused(true);
    goOnWriting(event);
    onFocus?.(event);
  }

  function leave(event: BlurEvent) {
    setFocused(false);
    onBlur?.(event);
  }

  return (
    <View
      style={[styles.box, { backgroundColor, borderColor: editable ? blue._10 : blue._5 }, focused && editable && styles.focused, style]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <Field
        editable={editable}
        placeholder={placeholder}
        placeholderTextColor={dark_blue._40}
        aria-label={rest.placeholder ?? placeholder}
        maxFontSizeMultiplier={getMaxFontSizeMultiplier(fontSize)}
        inputAccessoryViewButtonLabel={translate(wayOut(rest.returnKeyType))}
        {...(invalid && { 'aria-invalid': true, 'aria-describedby': errorId })}
        {...rest}
        maxLength={maxLength && maxLength + roomForBlanks}
        onChangeText={maxLength ? next => onChangeText?.(limitedEntry(next, rest.value ?? '', maxLength, rest.keyboardType)) : onChangeText}
        onFocus={enter}
        onBlur={leave}
        style={[
          styles.field,
          { fontSize, fontFamily, letterSpacing, color: textColor, textAlign },
          icon ? styles.afterIcon : null,
          inputStyle,
        ]}
      />
      {children && <View style={styles.end}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderWidth: 1.5, borderRadius: 12, paddingHorizontal: SpacingScale.md },
  focused: { borderColor: blue._100 },
  icon: { alignSelf: 'center' },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0, // browsers would keep a text field at least 20 letters wide
    minHeight: 44,
    padding: 0,
    paddingVertical: SpacingScale.sm + SpacingScale.xsm,
    outlineStyle: 'solid',
    outlineWidth: 0, // the box shows the focus, in place of the browser
  },
  afterIcon: { marginLeft: SpacingScale.sm },
  // As wide as a picture also while it is empty, so that the text does not jump when one comes.
  end: { alignSelf: 'center', alignItems: 'flex-end', minWidth: SpacingScale.lg },
});
