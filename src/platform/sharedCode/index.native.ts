/** Phones have all code at hand. */
export const loadSharedCode = (_part?: { forToday?: boolean }): Promise<void> => Promise.resolve();
