import type { KeyboardTypeOptions } from 'react-native';

/**
 * Browsers and phones cut off a pasted text at the field's length. Without this room, each blank or invisible mark in it would cost a digit
 * at its end.
 */
export const roomForBlanks = 4;

/** Cuts a new text to the length of its field. Numbers lose their blanks; in other texts they may separate words. */
export function limitedEntry(next: string, held: string, maxLength: number, keyboard?: KeyboardTypeOptions): string {
  const isNumber = keyboard === 'numeric' || keyboard === 'number-pad';
  const text = next.replaceAll(/\p{Cf}/gu, '');
  const entry = isNumber ? text.replaceAll(/\s+(?=[\d-])/g, '').trim() : text.trimStart();
  if (held.length === maxLength && entry.length === maxLength + 1) return held; // typed into a full field, perhaps in the middle
  const start = entry.slice(0, maxLength);
  return isNumber ? start.trimEnd() : start;
}
