export { crashReports } from './standIn';
