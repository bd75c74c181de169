export { experiments } from './standIn';
export type { Decision, ExperimentService, ExperimentUser } from './types';
