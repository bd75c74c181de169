export { attribution } from './standIn';
