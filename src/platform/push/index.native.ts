import { setting } from '../settings';
import type { Push } from './types';

const vendor = () => (require('./firebase') as typeof import('./firebase')).push;
const standIn = () => (require('./standIn') as typeof import('./standIn')).push;

export const push: Push = setting('FIREBASE') ? vendor() : standIn();
