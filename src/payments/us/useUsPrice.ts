import { useQuery } from '@tanstack/react-query';

import { ApiError } from '@/core/server/errors';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { usPaymentGetSubscription } from '@/core/subscriptions/usPayment';
import { useUser } from '@/core/user/useUser';

async function getPrice(api: Api, patientId: number) {
  const { subscription, cost, discount } = await usPaymentGetSubscription(api, patientId);
  // `cost` is 0 then, too, but an unknown price must not be shown as nothing to pay.
  if (typeof subscription?.upcoming_subscription_plan?.cost_cents !== 'number')
    throw new ApiError('MissingPricingData', false, undefined, 'Missing pricing data for subscription');
  return { subscription, cost, discount };
}

/** What a month of the patient's US plan costs, and what is taken off the first one, in dollars. */
export function useUsPrice() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ queryKey: ['usPrice', id], queryFn: () => getPrice(api, id), retry: false });
}
