import { sweep } from './sweep';

sweep('offline', 'offline');
