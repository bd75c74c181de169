import { plainActivity, type Samples } from '../../test/samples';
import type { paymentsRoutes } from './routes';

export const paymentsSamples: Samples<keyof typeof paymentsRoutes> = {
  Payment: {},
  TrialOffer: { patient: 'us-trial' },
  PaymentDetails: (['PaymentSelection', 'CardPaymentDetails', 'ExemptionCard'] as const).map(initialRouteName => ({
    patient: 'clinic',
    params: { initialRouteName, activity: plainActivity('payment_details') },
  })),
  NPOConsent: { patient: 'clinic', params: { activity: plainActivity('npo_consent') } },
};
