export { experiments } from './standIn';
export type { Decision } from './types';
