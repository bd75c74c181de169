import { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';

import { firstSteps, type LongReport } from '../common/longReport';
import { workSection } from '../sections/work';
import { cleanReport } from './cleanReport';

/** Asked once, early in the treatment. */
export const week1Report: LongReport = {
  name: 'week1',
  type: 'w1_health_report',
  steps: [...firstSteps, { heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.STEPS.WORK', content: workSection }],
  cleanReport,
  trackedType: AnalyticEvents.ACTIVITY.W1_HEALTH_FORM,
  analyticsScreenName: AnalyticScreens.W1_HEALTH.COMPLETED,
};
