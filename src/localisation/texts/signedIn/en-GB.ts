import * as care from '../care/en-GB';
import * as onboarding from '../onboarding/en-GB';
import * as plans from '../plans/en-GB';
import * as reports from '../reports/en-GB';
import { merged } from '../merged';

export default merged(care, onboarding, plans, reports);
