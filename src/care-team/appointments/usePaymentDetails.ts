import { useExemptionCard } from '@/core/payments/exemptionCard';
import { useSavedCard } from '@/core/payments/queries';

export type PaymentDetails = ReturnType<typeof usePaymentDetails>;

/** How the patient can pay a fee. Nothing is asked for an appointment that costs nothing. */
export function usePaymentDetails(hasFee: boolean) {
  const savedCard = useSavedCard({ enabled: hasFee });
  const exemptionCard = useExemptionCard({ enabled: hasFee });
  const isKnown = [savedCard, exemptionCard].every(({ isLoading, isError }) => !isLoading && !isError);
  const hasAny = Boolean(savedCard.data || exemptionCard.data);

  return {
    savedCard: savedCard.data,
    exemptionCard: exemptionCard.data,
    needsDetails: hasFee && isKnown && !hasAny,
    hasFailed: !hasAny && (savedCard.isError || exemptionCard.isError),
    retry: () => Promise.all([savedCard.isError && savedCard.refetch(), exemptionCard.isError && exemptionCard.refetch()]),
  };
}
