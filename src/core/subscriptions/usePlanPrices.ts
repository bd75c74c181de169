import { useGetGuidedCarePricesQuery, useGetSelfCarePricesQuery } from '../payments/queries';
import { useSelfCareContext } from './selfCareContext';
import { hasGuidedCare, type PremiumType } from './subscription';

/** What a plan costs this patient. Who pays for self-care already is shown what guided care costs on top of it. */
export function usePlanPrices(premiumType: PremiumType) {
  const isGuidedCare = premiumType === 'guidedCare';
  const guidedCarePrices = useGetGuidedCarePricesQuery({ enabled: isGuidedCare });
  const selfCarePrices = useGetSelfCarePricesQuery({ enabled: !isGuidedCare });
  const prices = isGuidedCare ? guidedCarePrices : selfCarePrices;
  const { isActiveSelfcare, selfCareSubscription, subscriptionsStatus, refreshSubscriptions } = useSelfCareContext();

  const needsSubscription = isGuidedCare && isActiveSelfcare && !selfCareSubscription;
  const isWaiting = needsSubscription && subscriptionsStatus === 'pending';
  const presentPlan = isGuidedCare && isActiveSelfcare ? selfCareSubscription : null;
  const isAdded = presentPlan !== null && !hasGuidedCare(presentPlan);

  return {
    /** The full prices. Undefined until the patient's present plan is known, too. */
    data: isWaiting ? undefined : prices.data,
    isError: prices.isLoadingError || (needsSubscription && subscriptionsStatus === 'error'),
    refetch: () => Promise.all([prices.isLoadingError && prices.refetch(), needsSubscription && refreshSubscriptions()]),
    /** Show the prices as an addition to the present plan, each less `paidAlready`. */
    isAdded,
    /** What the present plan costs a month; 0 unless `isAdded`. */
    paidAlready: isAdded ? presentPlan.monthPrice : 0,
  };
}
