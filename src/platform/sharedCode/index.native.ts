/** Phones have all code at hand. */
export const loadSharedCode = (): Promise<void> => Promise.resolve();
