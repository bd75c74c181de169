/** Phones leave the finger to whoever follows it. */
export const useHeldScroll = () => {};
