export { analytics } from './standIn';
export type { AnalyticsClient } from './types';
