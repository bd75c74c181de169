import { setting } from '../settings';
import type { RemoteConfig } from './types';

const vendor = () => (require('./firebase') as typeof import('./firebase')).remoteConfig;
const standIn = () => (require('./standIn') as typeof import('./standIn')).remoteConfig;

export const remoteConfig: RemoteConfig = setting('FIREBASE') ? vendor() : standIn();
