import { useExemptionCard } from '@/core/payments/exemptionCard';
import { useSavedCard } from '@/core/payments/queries';

export type PaymentDetails = ReturnType<typeof usePaymentDetails>;

/** How the patient can pay a fee. Nothing is asked for an appointment that costs nothing. */
export function usePaymentDetails(hasFee: boolean) {
  const savedCard = useSavedCard({ enabled: hasFee });
  const exemptionCard = useExemptionCard({ enabled: hasFee });
  const failed = [savedCard, exemptionCard].filter(({ isLoadingError }) => isLoadingError);
  const isKnown = failed.length === 0 && !savedCard.isLoading && !exemptionCard.isLoading;
  const hasAny = Boolean(savedCard.data || exemptionCard.data);

  return {
    /** Pays unless there is an exemption card. */
    savedCard: exemptionCard.data ? null : savedCard.data,
    exemptionCard: exemptionCard.data,
    needsDetails: hasFee && isKnown && !hasAny,
    hasFailed: !hasAny && failed.length > 0,
    retry: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
}
