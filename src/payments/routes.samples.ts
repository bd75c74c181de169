import { plainActivity, type Samples } from '../../test/samples';
import type { paymentsRoutes } from './routes';

export const paymentsSamples: Samples<keyof typeof paymentsRoutes> = {
  Payment: {},
  TrialOffer: { patient: 'us-trial' },
  PaymentDetails: { patient: 'locked' },
  NPOConsent: { params: { activity: plainActivity('npo_consent') } },
};
