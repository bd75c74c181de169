import care from '../care/sv';
import onboarding from '../onboarding/sv';
import plans from '../plans/sv';
import reports from '../reports/sv';

export default { ...care, ...onboarding, ...plans, ...reports };
