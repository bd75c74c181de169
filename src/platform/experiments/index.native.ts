import { setting } from '../settings';
import type { ExperimentService } from './types';

const vendor = () => (require('./optimizely') as typeof import('./optimizely')).experiments;
const standIn = () => (require('./standIn') as typeof import('./standIn')).experiments;

export const experiments: ExperimentService = setting('OPTIMIZELY_SDK_KEY') ? vendor() : standIn();
