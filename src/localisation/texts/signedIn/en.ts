import * as care from '../care/en';
import * as onboarding from '../onboarding/en';
import * as plans from '../plans/en';
import * as reports from '../reports/en';
import { merged } from '../merged';

export default merged(care, onboarding, plans, reports);
