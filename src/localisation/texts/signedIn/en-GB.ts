import care from '../care/en-GB';
import onboarding from '../onboarding/en-GB';
import plans from '../plans/en-GB';
import reports from '../reports/en-GB';

export default { ...care, ...onboarding, ...plans, ...reports };
