import type { PricePackage, StripePrice } from '@/core/payments/prices';
import type { PremiumType } from '@/core/subscriptions/subscription';

interface Step {
  /** Where the purchase began, for the analytics. */
  location: string;
}

/** The screens within the purchase sheet. */
export type PurchaseStack = {
  PtOnDemandInfo: undefined;
  SelectConsultation: undefined;
  PaymentItem: { price?: StripePrice } | undefined;
  PremiumBillingPeriod: Step & { premiumType: PremiumType };
  PremiumCheckout: Step & { premiumType: PremiumType; selectedPricePackage: PricePackage };
  ChangeCreditCardDetails: { onCreditCardChangeSuccess: () => void };
};

/** What is bought once, without a subscription. */
export type ProductToBuy = 'pt_on_demand';

export interface Purchase {
  productToBuy: ProductToBuy;
  /** The step at which it begins. */
  initialRouteName: 'PaymentItem' | 'SelectConsultation' | 'PtOnDemandInfo';
}

export interface PaymentSheetParams extends Purchase {
  /** Aborted by the opener, which closes the sheet. */
  whileOpen: AbortSignal;
  onSheetClose: (success: boolean) => void;
}
