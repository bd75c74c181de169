export { push } from './standIn';
