import type { Activity } from '@/core/activities/activity';
import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Payment: undefined;
    TrialOffer: undefined;
    PaymentDetails: { initialRouteName?: string; activity?: Activity; onCloseRoute?: string } | undefined;
    NPOConsent: { activity: Activity };
  }
}

/** Where patients pay, and say how. */
export const paymentsRoutes = {
  Payment: placeholder,
  TrialOffer: placeholder,
  PaymentDetails: placeholder,
  NPOConsent: placeholder,
};
