import type { TextStyle } from 'react-native';

/** The field for a message: it grows with the text, and the page scrolls instead of the field. */
export const messageField = {
  multiline: true,
  scrollEnabled: false,
  textAlignVertical: 'top',
  // Without this, browsers show two lines, whatever is written.
  inputStyle: { minHeight: 80, fieldSizing: 'content' } as TextStyle,
} as const;
