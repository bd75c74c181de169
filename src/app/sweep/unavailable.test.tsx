import { sweep } from './sweep';

sweep('while the service is down', 'unavailable');
