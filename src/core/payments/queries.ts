import { useQuery } from '@tanstack/react-query';

import type { Api } from '../server/api';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { getSelfcarePaymentMethods, type SavedCard } from './customer';
import { getGuidedCarePrices, getSelfCarePrices } from './prices';
import { StripeBadRequestError } from './stripeBadRequest';

interface Options {
  enabled?: boolean;
}

export const GetSelfCarePricesQueryKey = 'getSelfCarePrices';
export const GetGuidedCarePricesQueryKey = 'getGuidedCarePrices';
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

async function getSavedCard(api: Api): Promise<SavedCard | null> {
  try {
    return await getSelfcarePaymentMethods(api);
  } catch (error) {
    if (error instanceof StripeBadRequestError) return null; // the provider knows no such customer
    throw error;
  }
}

/**
 * The patient's saved card, or null. Nothing is fetched for a patient who has no account at the payment provider yet. After a card was
 * saved, `await refetch()`: it never rejects.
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
