/** However large the system's text is set, no text grows beyond this many points. */
const LARGEST = 26.4;

/** By how much the system's text size may enlarge a text of this size. */
export const getMaxFontSizeMultiplier = (fontSize = 12) => Math.max(1, LARGEST / fontSize);
