import * as care from '../care/en-SE';
import { merged } from '../merged';

export default merged(care);
