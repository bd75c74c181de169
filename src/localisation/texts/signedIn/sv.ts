import * as care from '../care/sv';
import * as onboarding from '../onboarding/sv';
import * as plans from '../plans/sv';
import * as reports from '../reports/sv';
import { merged } from '../merged';

export default merged(care, onboarding, plans, reports);
