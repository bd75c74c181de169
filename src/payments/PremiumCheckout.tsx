import type { PricePackage } from '@/core/payments/prices';
import type { PremiumType } from '@/core/subscriptions/subscription';
import { PlaceholderNotice } from '@/design-system/layout/PlaceholderNotice';

export interface PremiumCheckoutProps {
  selectedPricePackage: PricePackage;
  premiumType: PremiumType;
  /** A first subscription runs and is paid. The screen can be left then. */
  onSubscriptionCreated(premiumType: PremiumType): void;
  /** The running subscription has the new price. */
  onSubscriptionUpgraded(premiumType: PremiumType): void;
  /** Opens the card form, which tells of its success by the function given here. */
  onChangeCreditCardPressed(onCreditCardChangeSuccess: () => void): void;
  /** Where the purchase began, for the analytics. */
  location?: string;
}

/** Shows what is to be paid now, and pays it. Fills a screen below its header. */
export default function PremiumCheckout(_props: PremiumCheckoutProps) {
  return <PlaceholderNotice />;
}
