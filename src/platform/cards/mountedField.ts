import type { Card } from './testCards';

/** The one card field that is mounted. The number lies only here and in the field itself. */
let card: Card | null = null;

export const putCard = (next: Card | null): void => void (card = next);
export const readCard = (): Card | null => card;
