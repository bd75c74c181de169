/** The field for a message: it grows with the text, and the page scrolls instead of the field. */
export const messageField = {
  multiline: true,
  scrollEnabled: false,
  textAlignVertical: 'top',
  inputStyle: { minHeight: 80, maxHeight: 145 },
} as const;
