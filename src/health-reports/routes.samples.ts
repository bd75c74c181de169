import { plainActivity, type Samples } from '../../test/samples';
import type { healthReportsRoutes } from './routes';

export const healthReportsSamples: Samples<keyof typeof healthReportsRoutes> = {
  WeeklyHealth: { params: { activity: plainActivity('weekly_health_report') } },
  FollowupHealth: { params: { activity: plainActivity('followup_health_report') } },
  W1Health: { params: { activity: plainActivity('w1_health_report') } },
};
