import { useMutation, useQuery } from '@tanstack/react-query';

import { ApiError } from '@/core/server/errors';
import { useApi } from '@/core/server/useApi';
import { fetchCurrentSubscription, fetchCustomerPayment, planToResume, type SubscriptionPlan } from '@/core/subscriptions/usPlan';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { useUser } from '@/core/user/useUser';

import { activateSubscription, deactivateSubscription } from './requests';

/** The patient's US plan with the card that pays it, looked up on each return to the screen, and the ways to change the plan. */
export function useUsPlan() {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const planKey = ['usPlan', id];
  const plan = useQuery({ queryKey: planKey, queryFn: () => fetchCurrentSubscription(api, id), retry: false });
  const customer = useQuery({ queryKey: ['usCustomer', id], queryFn: () => fetchCustomerPayment(api, id), retry: false });
  useRefetchOnFocus(plan, customer);

  const change = useMutation({
    mutationFn: (request: () => Promise<SubscriptionPlan>) => request(),
    async onSuccess(changed, _request, _held, { client }) {
      await client.cancelQueries({ queryKey: planKey }); // a fetch from before the change may still be running
      client.setQueryData(planKey, changed);
    },
    onError: error => escalateError(error),
  });

  function cancelSubscription() {
    change.mutate(async () => {
      const cancelled = await deactivateSubscription(api, id);
      analytics.track(AnalyticEvents.PAYMENT.SUBSCRIPTION_CANCELLED);
      return cancelled;
    });
  }

  function reactivateSubscription() {
    change.mutate(async () => {
      const next = plan.data && planToResume(plan.data);
      if (!next) throw new ApiError('MissingPlan', false, undefined, 'There is no plan to reactivate');
      const reactivated = await activateSubscription(api, id, next.id);
      analytics.track(AnalyticEvents.PAYMENT.SUBSCRIPTION_RE_ACTIVATED);
      return reactivated;
    });
  }

  return {
    plan: plan.data,
    customer: customer.data,
    isLoading: plan.isPending || customer.isPending || change.isPending,
    isError: plan.isError || customer.isError,
    cancelSubscription,
    reactivateSubscription,
  };
}
