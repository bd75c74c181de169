import { setting } from '../settings';
import type { Attribution } from './types';

const vendor = () => (require('./adjust') as typeof import('./adjust')).attribution;
const standIn = () => (require('./standIn') as typeof import('./standIn')).attribution;

export const attribution: Attribution = setting('ADJUST_APP_TOKEN') ? vendor() : standIn();
