/** A text holds more than white space. */
export const RequiredBlankValidator = {
  validate(value: unknown) {
    if (value === undefined || value === null) throw 'RequiredBlankValidator.undefined';
    if (typeof value !== 'string') {
      console.warn('RequiredBlankValidator: Unsupported type of value: ', value);
      return;
    }
    if (value.trim() === '') throw 'RequiredBlankValidator.text';
  },
} as const;
