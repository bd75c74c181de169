export { cards, CardField, CardScreen } from './standIn';
export type { CardAnswer, CardError } from './types';
