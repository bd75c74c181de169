import { plainActivity, type Samples } from '../../test/samples';
import type { coverageRoutes } from './routes';

export const coverageSamples: Samples<keyof typeof coverageRoutes> = {
  Coverage: { patient: 'us', params: { screen: 'CoverageIntro', params: { activity: plainActivity('subscription') } } },
  BookReferralCall: { patient: 'us-trial' },
};
