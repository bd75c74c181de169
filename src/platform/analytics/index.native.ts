import { setting } from '../settings';
import type { AnalyticsClient } from './types';

const vendor = () => (require('./segment') as typeof import('./segment')).analytics;
const standIn = () => (require('./standIn') as typeof import('./standIn')).analytics;

export const analytics: AnalyticsClient = setting('SEGMENT_WRITE_KEY') ? vendor() : standIn();
