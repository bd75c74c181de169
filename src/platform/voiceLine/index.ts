export { voiceLine } from './standIn';
export type { VoiceLine } from './types';
