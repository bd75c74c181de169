export { cards, CardField, CardScreen } from './standIn';
export type { CardAnswer, CardError, CardFieldProps, Cards, CardStyle } from './types';
