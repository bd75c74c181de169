import { useQueryClient } from '@tanstack/react-query';

import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { reportError } from '../telemetry/trace';
import { useUser } from '../user/useUser';
import { TrialQueryKey } from './trial';
import { usPaymentSaveCreditCardInfo } from './usPayment';
import { activateSubscriptionPlan, planToResume, type SubscriptionPlan } from './usPlan';

/**
 * Makes the card in the mounted card field the one that pays the patient's US plan. Pass the plan if the patient is buying it: if it was
 * cancelled before, it is resumed.
 */
export function useSaveUsCard() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { id } = useUser();
  const queryClient = useQueryClient();

  return async (bought?: SubscriptionPlan | null) => {
    // A plan that has never started begins by itself.
    const cancelled = bought && bought.status !== 'active' && bought.subscription_started !== false && planToResume(bought);
    try {
      await usPaymentSaveCreditCardInfo(api, id);
      if (cancelled) await activateSubscriptionPlan(api, id, cancelled.id);
    } finally {
      void queryClient.invalidateQueries({ queryKey: [TrialQueryKey] }); // also after a failure: perhaps only the answer was lost
    }
    refreshUser(api).catch((error: unknown) => reportError(error, 'warn'));
  };
}
