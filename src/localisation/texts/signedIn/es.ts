import * as care from '../care/es';
import * as onboarding from '../onboarding/es';
import * as plans from '../plans/es';
import * as reports from '../reports/es';
import { merged } from '../merged';

export default merged(care, onboarding, plans, reports);
