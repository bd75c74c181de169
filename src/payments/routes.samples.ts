import { plainActivity, steps, type Samples } from '../../test/samples';
import type { paymentsRoutes } from './routes';
import type { Purchase } from './sheet/purchaseStack';
import type { PaymentStack } from './us/PaymentNavigator';

const onTrial = { patient: 'us-trial', settings: { BUILD_FOR_MARKET: 'US' } };

const sheetAt = (initialRouteName: Purchase['initialRouteName']) => ({
  patient: 'explore',
  params: { productToBuy: 'pt_on_demand' as const, initialRouteName, whileOpen: new AbortController().signal, onSheetClose() {} },
});

export const paymentsSamples: Samples<keyof typeof paymentsRoutes> = {
  Payment: steps<PaymentStack>({ PaymentIntro: onTrial, PaymentCheckout: onTrial }),
  TrialOffer: onTrial,
  PaymentDetails: (['PaymentSelection', 'CardPaymentDetails', 'ExemptionCard'] as const).map(initialRouteName => ({
    patient: 'clinic',
    params: { initialRouteName, activity: plainActivity('payment_details') },
  })),
  NPOConsent: { patient: 'clinic', params: { activity: plainActivity('npo_consent') } },
  PaymentSheet: [sheetAt('PtOnDemandInfo'), sheetAt('PaymentItem'), { ...sheetAt('SelectConsultation'), patient: 'selfcare' }],
};
