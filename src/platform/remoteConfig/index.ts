export { remoteConfig } from './standIn';
export type { RemoteConfig } from './types';
