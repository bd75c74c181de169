import { useQueryClient } from '@tanstack/react-query';

import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { reportError } from '../telemetry/trace';
import { useUser } from '../user/useUser';
import { TrialQueryKey } from './trial';
import { usPaymentSaveCreditCardInfo } from './usPayment';
import { activateSubscriptionPlan, planToResume, type SubscriptionPlan } from './usPlan';

/**
 * Makes the card in the mounted card field the one that pays the patient's US plan. The plan that is bought with it, if any, goes on,
 * although the patient had cancelled it before. What follows the save is never waited for.
 */
export function useSaveUsCard() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { id } = useUser();
  const queryClient = useQueryClient();

  return async (bought?: SubscriptionPlan | null) => {
    // One that was never started begins by itself.
    const cancelled = bought && bought.status !== 'active' && bought.subscription_started !== false && planToResume(bought);
    try {
      await usPaymentSaveCreditCardInfo(api, id);
      if (cancelled) await activateSubscriptionPlan(api, id, cancelled.id);
    } finally {
      void queryClient.invalidateQueries({ queryKey: [TrialQueryKey] }); // of a failed save only the answer may have been lost
    }
    refreshUser(api).catch((error: unknown) => reportError(error, 'warn'));
  };
}
