import { useQueryClient } from '@tanstack/react-query';

import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { reportError } from '../telemetry/trace';
import { useUser } from '../user/useUser';
import { TrialQueryKey } from './trial';
import { usPaymentSaveCreditCardInfo } from './usPayment';

/** Makes the card in the mounted card field the one that pays the patient's US plan. What follows the save is never waited for. */
export function useSaveUsCard() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { id } = useUser();
  const queryClient = useQueryClient();

  return async () => {
    try {
      await usPaymentSaveCreditCardInfo(api, id);
    } finally {
      void queryClient.invalidateQueries({ queryKey: [TrialQueryKey] }); // of a failed save only the answer may have been lost
    }
    refreshUser(api).catch((error: unknown) => reportError(error, 'warn'));
  };
}
