/** A text is a whole number in its shortest form, within the bounds; both bounds are allowed. */
export const NumberRangeValidator = {
  validate(value: unknown, { min = -Infinity, max = Infinity }: { min?: number; max?: number } = {}) {
    const number = typeof value === 'string' ? Number.parseInt(value, 10) : Number.NaN;
    if (Number.isNaN(number) || String(number) !== value) throw 'NumberRangeValidator.notANumber';
    if (number < min) throw 'NumberRangeValidator.errorTooSmall';
    if (number > max) throw 'NumberRangeValidator.errorTooBig';
  },
} as const;
