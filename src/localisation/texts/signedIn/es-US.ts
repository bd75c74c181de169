import care from '../care/es-US';
import plans from '../plans/es-US';
import reports from '../reports/es-US';

export default { ...care, ...plans, ...reports };
