import * as care from '../care/es-US';
import * as plans from '../plans/es-US';
import * as reports from '../reports/es-US';
import { merged } from '../merged';

export default merged(care, plans, reports);
