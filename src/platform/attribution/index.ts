export { attribution } from './standIn';
export type { Attribution, AttributionRecord } from './types';
