import type { KeyboardTypeOptions } from 'react-native';

/**
 * Browsers and phones cut off a pasted text at the field's length. Without this room, each blank or invisible mark in it would cost a digit
 * at its end.
 */
export const roomForBlanks = 4;

/** What a field of limited length makes of its next text. A blank at the end may part letters, never digits. */
export function limitedEntry(next: string, held: string, maxLength: number, keyboard?: KeyboardTypeOptions): string {
  const isNumber = keyboard === 'numeric' || keyboard === 'number-pad';
  const text = next.replaceAll(/\p{Cf}/gu, '');
  const entry = isNumber ? text.replaceAll(/\s+(?=[\d-])/g, '').trim() : text.trimStart();
  if (held.length === maxLength && entry.length === maxLength + 1) return held; // typed, perhaps in the middle
  const start = entry.slice(0, maxLength);
  return isNumber ? start.trimEnd() : start;
}
