import { useQuery } from '@tanstack/react-query';

import { getUpcomingInvoiceSelfcare, type UpcomingInvoice } from '@/core/payments/invoices';
import type { PricePackage } from '@/core/payments/prices';
import { UnknownPromotionCode, withCode, type PromotionCode } from '@/core/payments/promotionCode';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { getSelfcareSubscription } from '@/core/subscriptions/requests';
import { useUser } from '@/core/user/useUser';

import { getOwedInvoice } from './upgradeSubscription';

export const GetStripeInvoiceQueryKey = 'getStripeInvoice';

/** Looks where the purchase looks. Null when the provider refuses the coupon. */
async function getInvoiceOfChange(api: Api, price: string, coupon?: string): Promise<UpcomingInvoice | null> {
  const [running] = await getSelfcareSubscription(api);
  const owed = await getOwedInvoice(api, running, price);
  if (owed) return owed;
  try {
    return await withCode(coupon, getUpcomingInvoiceSelfcare(api, { price, subscription_proration_behavior: 'always_invoice', coupon }));
  } catch (error) {
    if (error instanceof UnknownPromotionCode) return null;
    throw error;
  }
}

interface PlannedChange {
  selectedPricePackage: PricePackage;
  /** Counts for monthly packages only. */
  promo?: PromotionCode;
  enabled: boolean;
}

/** What a subscriber pays now for another plan or period, or still owes for a change that was made but not paid. */
export function useGetUpcomingStripeInvoice({ selectedPricePackage: { id, interval }, promo, enabled }: PlannedChange) {
  const { api } = useApi();
  const user = useUser();
  const coupon = interval === 'year' ? undefined : promo?.coupon.id;
  return useQuery({
    queryKey: [GetStripeInvoiceQueryKey, user.id, id, coupon],
    queryFn: () => getInvoiceOfChange(api, id, coupon),
    enabled,
  });
}
