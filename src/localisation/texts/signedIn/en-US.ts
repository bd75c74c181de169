import care from '../care/en-US';
import onboarding from '../onboarding/en-US';
import plans from '../plans/en-US';
import reports from '../reports/en-US';

export default { ...care, ...onboarding, ...plans, ...reports };
