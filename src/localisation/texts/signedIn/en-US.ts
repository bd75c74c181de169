import * as care from '../care/en-US';
import * as onboarding from '../onboarding/en-US';
import * as plans from '../plans/en-US';
import * as reports from '../reports/en-US';
import { merged } from '../merged';

export default merged(care, onboarding, plans, reports);
