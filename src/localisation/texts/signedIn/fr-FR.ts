import care from '../care/fr-FR';
import onboarding from '../onboarding/fr-FR';
import plans from '../plans/fr-FR';
import reports from '../reports/fr-FR';

export default { ...care, ...onboarding, ...plans, ...reports };
