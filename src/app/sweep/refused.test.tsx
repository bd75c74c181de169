import { sweep } from './sweep';

sweep('when the sign-in has run out', 'refused');
