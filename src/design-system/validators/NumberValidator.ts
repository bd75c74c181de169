export const NumberValidator = {
  /** The text converts to a number as a whole; an empty one counts as 0, so a required rule stands beside this one. */
  isNumeric(value: unknown) {
    if (Number.isNaN(Number(value))) throw 'NumberValidator.number';
  },
  hasNoDots(value: unknown) {
    if (String(value).includes('.')) throw 'NumberValidator.dots';
  },
} as const;
