/** The card provider's field finds the font of `BODY` only by the name that stands in its file. */
export const cardFont = 'NunitoSans-Medium';
