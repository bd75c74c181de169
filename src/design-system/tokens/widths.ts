/** In wide windows a page's texts, cards and films stand in a column in the middle, no wider than lines are pleasant to read. */
export const readingColumn = { width: '100%', maxWidth: 600, alignSelf: 'center' } as const;

/** Drawings that go by the screen's width grow no larger than on the widest phone. */
export const widestPhone = 430;
