import type { Activity } from '@/core/activities/activity';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { placeholder } from '@/design-system/layout/placeholder';
import { sheetOptions } from '@/design-system/sheets/sheetOptions';

import type { PaymentDetailsParams } from './fee/paymentDetailsFlow';
import type { PremiumBillingPeriodProps } from './PremiumBillingPeriod';
import type { PremiumCheckoutProps } from './PremiumCheckout';
import type { SelfcareChangeCreditCardDetailsProps } from './SelfcareChangeCreditCardDetails';
import type { PaymentSheetParams } from './sheet/purchaseStack';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Payment: undefined;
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
  Payment: placeholder,
  TrialOffer: placeholder,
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

/** Opened over a screen that sells something. */
export { PaymentBottomSheet } from './sheet/PaymentBottomSheet';
