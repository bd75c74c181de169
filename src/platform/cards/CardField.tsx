import { useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';

import { putCard } from './mountedField';
import { groupedExpiry, groupedNumber, readEntry, securityCode, type CardEntry } from './testCards';
import type { CardFieldProps } from './types';
import { cardWords } from './words';

/** Stands around every screen with a card field. */
export function CardScreen({ children }: { children: ReactNode }): ReactElement {
  return <>{children}</>;
}

const empty: CardEntry = { number: '', expiry: '', code: '' };
/** The whole field shows the focus, in place of the browser. */
const unframed = { outlineStyle: 'solid', outlineWidth: 0 } as const;
const nothingWrong = { number: false, expiry: false };

/** Exactly one may be mounted. */
export function CardField({ numberPlaceholder, cardStyle, style, testID, disabled = false, onChange }: CardFieldProps): ReactElement {
  const [entry, setEntry] = useState(empty);
  const [wrong, setWrong] = useState(nothingWrong);
  const [isFocused, setFocused] = useState(false);
  const expiryInput = useRef<TextInput>(null);
  const codeInput = useRef<TextInput>(null);
  const words = cardWords();
  const { fontScale } = useWindowDimensions(); // in large type the number takes a line of its own

  useEffect(() => () => putCard(null), []);

  function change(changes: Partial<CardEntry>) {
    const next = { ...entry, ...changes };
    const state = readEntry(next, new Date());
    putCard(state.card);
    setEntry(next);
    setWrong(state.wrong);
    onChange({ complete: state.card !== null, brand: state.brand });
  }

  function changeNumber(text: string) {
    const number = groupedNumber(text);
    change({ number });
    if (number.length === 19 && number !== entry.number) expiryInput.current?.focus();
  }

  function changeExpiry(text: string) {
    const expiry = groupedExpiry(text);
    change({ expiry });
    if (expiry.length === 5 && expiry !== entry.expiry) codeInput.current?.focus();
  }

  const {
    fontFamily,
    fontSize = 17,
    textColor = '#14283C',
    textErrorColor = '#A3302A',
    placeholderColor = '#5F7183',
    ...frame
  } = cardStyle;
  const text = { ...unframed, fontFamily, fontSize, color: textColor };
  const common = {
    inputMode: 'numeric',
    editable: !disabled,
    placeholderTextColor: placeholderColor,
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
  } as const;
  return (
    <View style={[styles.field, frame, style, isFocused && { borderColor: textColor }]} testID={testID}>
      <TextInput
        {...common}
        testID="cardNumber"
        aria-label={words.cardNumber}
        aria-invalid={wrong.number}
        autoComplete="cc-number"
        placeholder={numberPlaceholder}
        value={entry.number}
        onChangeText={changeNumber}
        style={[styles.number, { flexBasis: 170 * fontScale }, text, wrong.number && { color: textErrorColor }]}
      />
      <TextInput
        {...common}
        ref={expiryInput}
        testID="cardExpiry"
        aria-label={words.cardExpiry}
        aria-invalid={wrong.expiry}
        autoComplete="cc-exp"
        placeholder={words.cardExpiryHint}
        value={entry.expiry}
        onChangeText={changeExpiry}
        style={[styles.expiry, { width: 64 * fontScale }, text, wrong.expiry && { color: textErrorColor }]}
      />
      <TextInput
        {...common}
        ref={codeInput}
        testID="cardCode"
        aria-label={words.cardCode}
        autoComplete="cc-csc"
        placeholder="CVC"
        value={entry.code}
        onChangeText={typed => change({ code: securityCode(typed) })}
        style={[styles.code, { width: 52 * fontScale }, text]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 52, paddingHorizontal: 12, columnGap: 8 },
  number: { flexGrow: 1, flexBasis: 170, minWidth: 0, minHeight: 48 },
  expiry: { width: 64, minHeight: 48 },
  code: { width: 52, minHeight: 48 },
});
