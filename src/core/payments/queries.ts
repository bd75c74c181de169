import { queryOptions, useQuery } from '@tanstack/react-query';

import type { Api } from '../server/api';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { getSelfcarePaymentMethods, type SavedCard } from './customer';
import { getOpenInvoice, getUpcomingInvoiceSelfcare } from './invoices';
import { getGuidedCarePrices, getSelfCarePrices, type PricePackage } from './prices';
import type { PromotionCode } from './promotionCode';
import { StripeBadRequestError } from './stripeBadRequest';

interface Options {
  enabled?: boolean;
}

export const GetSelfCarePricesQueryKey = 'getSelfCarePrices';
export const GetGuidedCarePricesQueryKey = 'getGuidedCarePrices';
export const GetStripeInvoiceQueryKey = 'getStripeInvoice';
export const OpenInvoiceQueryKey = 'openInvoice';
const SavedCardQueryKey = 'savedCard';

export function useGetSelfCarePricesQuery(options: Options = {}) {
  const { api } = useApi();
  return useQuery({ queryKey: [GetSelfCarePricesQueryKey], queryFn: () => getSelfCarePrices(api), ...options });
}

export function useGetGuidedCarePricesQuery(options: Options = {}) {
  const { api } = useApi();
  return useQuery({ queryKey: [GetGuidedCarePricesQueryKey], queryFn: () => getGuidedCarePrices(api), ...options });
}

interface PlannedChange extends Options {
  selectedPricePackage: PricePackage;
  /** Counts for monthly packages only. */
  promo?: PromotionCode;
}

/** What a subscriber would pay now for another plan or period. */
export function useGetUpcomingStripeInvoice({ selectedPricePackage: { id, interval }, promo, enabled }: PlannedChange) {
  const { api } = useApi();
  const user = useUser();
  const coupon = interval === 'year' ? undefined : promo?.coupon.id;
  return useQuery({
    queryKey: [GetStripeInvoiceQueryKey, user.id, id, coupon],
    queryFn: () => getUpcomingInvoiceSelfcare(api, { price: id, subscription_proration_behavior: 'always_invoice', coupon }),
    enabled,
  });
}

const openInvoiceQuery = (api: Api, patientId: number) =>
  queryOptions({ queryKey: [OpenInvoiceQueryKey, patientId], queryFn: () => getOpenInvoice(api), staleTime: 0 });

/** The invoice that the patient still has to pay, or null. */
export function useOpenInvoiceQuery(options: Options = {}) {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ ...openInvoiceQuery(api, id), ...options });
}

async function getSavedCard(api: Api): Promise<SavedCard | null> {
  try {
    return await getSelfcarePaymentMethods(api);
  } catch (error) {
    if (error instanceof StripeBadRequestError) return null; // the provider knows no such customer
    throw error;
  }
}

/**
 * The patient's saved card, or null. Asked for when a screen needs it, and never for a patient who has not paid anything yet.
 * After a card was saved: `await refetch()`, which never fails.
 */
export function useSavedCard(options: Options = {}) {
  const { api } = useApi();
  const { id, patient_profile } = useUser();
  const isCustomer = Boolean(patient_profile.stripe_customer_id);
  return useQuery({
    queryKey: [SavedCardQueryKey, id],
    queryFn: () => getSavedCard(api),
    enabled: isCustomer && options.enabled !== false,
  });
}
