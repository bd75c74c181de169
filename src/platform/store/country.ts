/** The stores know the United Kingdom by its ISO code. */
export const countryOf = (market: string): string => (market === 'UK' ? 'GB' : market);
