import type { NavigatorScreenParams } from '@react-navigation/native';

import type { Activity } from '@/core/activities/activity';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { sheetOptions } from '@/design-system/sheets/sheetOptions';

import type { PaymentDetailsParams } from './fee/paymentDetailsFlow';
import type { PremiumBillingPeriodProps } from './PremiumBillingPeriod';
import type { PremiumCheckoutProps } from './PremiumCheckout';
import type { SelfcareChangeCreditCardDetailsProps } from './SelfcareChangeCreditCardDetails';
import type { PaymentSheetParams } from './sheet/purchaseStack';
import type { PaymentStack } from './us/PaymentNavigator';
import type { TrialIntroProps } from './us/TrialIntro';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Payment: NavigatorScreenParams<PaymentStack> | undefined;
    TrialOffer: undefined;
    PaymentDetails: PaymentDetailsParams | undefined;
    NPOConsent: { activity: Activity };
    PaymentSheet: PaymentSheetParams;
  }
  interface SettingsScreens {
    ExemptionCard: undefined;
    CardPaymentDetails: undefined;
  }
}

/** Where patients pay, and say how. */
export const paymentsRoutes = {
  Payment: { component: lazyScreen(() => import('./us/PaymentNavigator')) },
  TrialOffer: { component: lazyScreen(() => import('./us/TrialOfferScreen')), options: { trackScreen: 'TrialOfferScreen' } as const },
  PaymentDetails: { component: lazyScreen(() => import('./fee/PaymentDetailsNavigator')) },
  NPOConsent: { component: lazyScreen(() => import('./consent/NPOConsentScreen')) },
  PaymentSheet: { component: lazyScreen(() => import('./sheet/PaymentSheetScreen')), options: sheetOptions },
};

export const paymentsSettings = {
  ExemptionCard: { component: lazyScreen(() => import('./fee/ExemptionCardScreen')), title: 'TRANSLATION.PATIENT_CLAIM.CARD_TITLE' },
  CardPaymentDetails: {
    component: lazyScreen(() => import('./fee/CardPaymentDetailsScreen')),
    title: 'TRANSLATION.PATIENT_CLAIM.CARD_TITLE',
  },
} as const;

/** Whole steps of a purchase, for the flows of every feature. */
export const PremiumBillingPeriod = lazyScreen<PremiumBillingPeriodProps>(() => import('./PremiumBillingPeriod'));
export const PremiumCheckout = lazyScreen<PremiumCheckoutProps>(() => import('./PremiumCheckout'));
export const SelfcareChangeCreditCardDetails = lazyScreen<SelfcareChangeCreditCardDetailsProps>(
  () => import('./SelfcareChangeCreditCardDetails'),
);

/** Offers a free trial to a US patient whose insurance does not pay. It has its own header: the flow around it shows none. */
export const TrialIntro = lazyScreen<TrialIntroProps>(() => import('./us/TrialIntro'));

/** Opened over a screen that sells something. */
export { PaymentBottomSheet } from './sheet/PaymentBottomSheet';
