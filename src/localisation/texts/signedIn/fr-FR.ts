import * as care from '../care/fr-FR';
import * as onboarding from '../onboarding/fr-FR';
import * as plans from '../plans/fr-FR';
import * as reports from '../reports/fr-FR';
import { merged } from '../merged';

export default merged(care, onboarding, plans, reports);
