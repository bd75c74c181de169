import care from '../care/en';
import onboarding from '../onboarding/en';
import plans from '../plans/en';
import reports from '../reports/en';

export default { ...care, ...onboarding, ...plans, ...reports };
