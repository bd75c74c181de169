import type { Card } from './testCards';

/** The card in the mounted card field. Its number is kept only here and in the field itself. */
let card: Card | null = null;

export const putCard = (next: Card | null): void => void (card = next);
export const readCard = (): Card | null => card;
