import type { PricePackage } from '@/core/payments/prices';
import type { PremiumType } from '@/core/subscriptions/subscription';
import { PlaceholderNotice } from '@/design-system/layout/PlaceholderNotice';

export interface PremiumBillingPeriodProps {
  kvPremiumType: PremiumType;
  /** Given the full price, also to who pays a part of it already. */
  onPackagePicked(pricePackage: PricePackage): void;
  /** Where the purchase began, for the analytics. */
  location?: string;
}

/** Asks whether the plan is to be paid by the month or by the year. Fills a screen below its header. */
export default function PremiumBillingPeriod(_props: PremiumBillingPeriodProps) {
  return <PlaceholderNotice />;
}
