import { sweep } from './sweep';

sweep('on a slow line', 'slow');
