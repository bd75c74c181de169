import care from '../care/es';
import onboarding from '../onboarding/es';
import plans from '../plans/es';
import reports from '../reports/es';

export default { ...care, ...onboarding, ...plans, ...reports };
