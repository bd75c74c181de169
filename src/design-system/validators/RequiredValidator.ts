/** Something has been entered or chosen. Blanks and the number 0 count as entered. */
export const RequiredValidator = {
  validate(value: unknown) {
    if (value === undefined || value === null) throw 'RequiredValidator.undefined';
    if (value === '') throw 'RequiredValidator.text';
    if (value === false) throw 'RequiredValidator.boolean';
    if (Array.isArray(value)) {
      if (value.length === 0) throw 'RequiredValidator.array';
      return;
    }
    if (typeof value === 'object' || typeof value === 'function') {
      console.warn('RequiredValidator: Unsupported type of value: ', value);
    }
  },
} as const;
