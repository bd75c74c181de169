import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { getUpcomingInvoiceSelfcare, type UpcomingInvoice } from '@/core/payments/invoices';
import { UnknownPromotionCode, withCode, type PromotionCode } from '@/core/payments/promotionCode';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { getSelfcareSubscription } from '@/core/subscriptions/requests';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { isCurrent } from '@/core/subscriptions/subscription';
import { useUser } from '@/core/user/useUser';

import { getOwed } from './upgradeSubscription';

export const GetStripeInvoiceQueryKey = 'getStripeInvoice';

export type InvoiceToShow = Pick<UpcomingInvoice, 'total' | 'lines'>;

/** Follows the steps of `upgradeSubscription`, so that the price shown is the price taken. Null if the provider refuses the coupon. */
async function getInvoiceOfChange(api: Api, price: string, coupon?: string): Promise<InvoiceToShow | null> {
  const [running] = await getSelfcareSubscription(api);
  const owed = await getOwed(api, running, { priceId: price, coupon });
  if (owed) return owed;
  try {
    return await withCode(coupon, getUpcomingInvoiceSelfcare(api, { price, subscription_proration_behavior: 'always_invoice', coupon }));
  } catch (error) {
    if (error instanceof UnknownPromotionCode) return null;
    throw error;
  }
}

interface PlannedPurchase {
  priceId: string;
  promo?: PromotionCode;
  /** True from the press on "Pay" until the payment fails. The price on the screen stays the same meanwhile. */
  isPaying: boolean;
}

/**
 * What a subscriber pays now for another plan or period, or still owes for a change that was made but not paid. Undefined for a first
 * plan, which costs its full price.
 */
export function useGetUpcomingStripeInvoice({ priceId, promo, isPaying }: PlannedPurchase) {
  const { api } = useApi();
  const user = useUser();
  const { isActiveSelfcare, selfCareSubscription, subscriptionsStatus, refreshSubscriptions } = useSelfCareContext();
  // Patients with a plan pay only the difference, also if the service does not know of that plan yet, or if they have no treatment.
  const hasPlan = isActiveSelfcare || (selfCareSubscription !== null && isCurrent(selfCareSubscription));
  const newest = hasPlan ? 'yes' : subscriptionsStatus === 'success' ? 'no' : 'unknown';
  const [isSubscriber, setSubscriber] = useState(newest);
  if (!isPaying && isSubscriber !== newest) setSubscriber(newest);

  const coupon = promo?.coupon.id;
  const invoice = useQuery({
    queryKey: [GetStripeInvoiceQueryKey, user.id, priceId, coupon],
    queryFn: () => getInvoiceOfChange(api, priceId, coupon),
    enabled: isSubscriber === 'yes' && !isPaying,
  });
  if (isSubscriber === 'no') return undefined;
  if (isSubscriber === 'yes') return invoice;
  const [isError, isFetching] = [subscriptionsStatus === 'error', subscriptionsStatus === 'pending'];
  return { data: undefined, isSuccess: false, isError, isFetching, refetch: refreshSubscriptions };
}
