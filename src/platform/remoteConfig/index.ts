export { remoteConfig } from './standIn';
