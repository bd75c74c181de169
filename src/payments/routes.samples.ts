import { plainActivity, type Samples } from '../../test/samples';
import type { paymentsRoutes } from './routes';
import type { Purchase } from './sheet/purchaseStack';

const sheetAt = (initialRouteName: Purchase['initialRouteName']) => ({
  patient: 'explore',
  params: { productToBuy: 'pt_on_demand' as const, initialRouteName, whileOpen: new AbortController().signal, onSheetClose() {} },
});

export const paymentsSamples: Samples<keyof typeof paymentsRoutes> = {
  Payment: {},
  TrialOffer: { patient: 'us-trial' },
  PaymentDetails: (['PaymentSelection', 'CardPaymentDetails', 'ExemptionCard'] as const).map(initialRouteName => ({
    patient: 'clinic',
    params: { initialRouteName, activity: plainActivity('payment_details') },
  })),
  NPOConsent: { patient: 'clinic', params: { activity: plainActivity('npo_consent') } },
  PaymentSheet: [sheetAt('PtOnDemandInfo'), sheetAt('PaymentItem'), { ...sheetAt('SelectConsultation'), patient: 'selfcare' }],
};
