/** A text is neither too short nor too long; both bounds are allowed. */
export const CharacterCountValidator = {
  validate(value: unknown, { min = 0, max = Infinity }: { min?: number; max?: number } = {}) {
    const { length } = typeof value === 'string' ? value : '';
    if (length < min) throw 'CharacterCountValidator.errorTooFew';
    if (length > max) throw 'CharacterCountValidator.errorTooMany';
  },
} as const;
