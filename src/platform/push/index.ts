export { push } from './standIn';
export type { Push, PushMessage } from './types';
