/** Phones leave a hidden screen its size, and its effects: only maintenance ends these. */
export { HeldRows as WhileShown } from './HeldRows';
