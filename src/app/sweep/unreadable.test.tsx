import { sweep } from './sweep';

sweep('when the answers cannot be read', 'unreadable');
