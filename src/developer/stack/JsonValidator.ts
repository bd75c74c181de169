/** Nothing, or text that can be read as JSON. */
export const JsonValidator = {
  validate(text: unknown) {
    if (typeof text !== 'string' || !text) return;
    try {
      JSON.parse(text);
    } catch {
      throw 'JsonValidator.json';
    }
  },
} as const;
