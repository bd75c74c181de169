import { setting } from '../settings';
import type { CrashReports } from './types';

const vendor = () => (require('./sentry') as typeof import('./sentry')).crashReports;
const standIn = () => (require('./standIn') as typeof import('./standIn')).crashReports;

export const crashReports: CrashReports = setting('SENTRY_DSN') ? vendor() : standIn();
