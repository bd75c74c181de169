/** A text matches a pattern, which brings its own anchors. */
export const PatternValidator = {
  validate(value: unknown, { regexp }: { regexp?: RegExp } = {}) {
    // `search` always starts at the front, also for a pattern that remembers its last match.
    if (typeof value !== 'string' || (regexp && value.search(regexp) === -1)) throw 'PatternValidator.error';
  },
} as const;
