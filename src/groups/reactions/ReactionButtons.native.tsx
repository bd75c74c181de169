/** Phones offer the reactions as actions of the one button. */
export const ReactionButtons = () => null;
