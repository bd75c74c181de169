export { crashReports } from './standIn';
export type { Breadcrumb, CrashReports, Severity } from './types';
