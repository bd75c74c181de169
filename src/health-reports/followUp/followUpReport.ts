import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';

import { firstSteps, type LongReport } from '../common/longReport';
import { workSection } from '../sections/work';
import { cleanReport } from './cleanReport';
import { InviteAFriend } from './InviteAFriend';
import { satisfactionSection } from './satisfaction';

/** Comes back every three months, to be compared with the ones before. */
export const followUpReport: LongReport = {
  name: 'followUp',
  type: 'followup_health_report',
  steps: [
    ...firstSteps,
    { heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.STEPS.PRODUCTIVITY', content: workSection, offersNextAgain: true },
    { heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.STEPS.SATISFACTION', content: () => satisfactionSection },
  ],
  cleanReport,
  Offer: InviteAFriend,
  onStepShown: step => analytics.track(AnalyticEvents.FOLLOW_UP.STEP_CHANGED, { step }),
  trackedType: AnalyticEvents.ACTIVITY.FOLLOW_UP_HEALTHFORM,
  analyticsScreenName: AnalyticScreens.FOLLOWUP_HEALTH_PAGE.COMPLETED,
};
