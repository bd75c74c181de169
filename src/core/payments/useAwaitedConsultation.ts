import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAskAgain } from '../device/useAskAgain';
import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { readConsultationPayment } from './consultationPayment';

export const ConsultationPaymentQueryKey = 'consultationPayment';

/**
 * Whether a consultation is paid, but the service does not know it yet. Until it does, the patient's record is fetched again and again,
 * also after a payment that seemed to fail: its answer may have been lost, or the patient may have approved it in the bank's own app.
 */
export function useAwaitedConsultation(): boolean {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const user = useUser();
  const { data: payment, refetch } = useQuery({
    queryKey: [ConsultationPaymentQueryKey, user.id],
    queryFn: async () => (await readConsultationPayment(user.id)) ?? null,
  });
  useEffect(() => void refetch(), [user, refetch]); // a new record may have ended the wait

  const mayOpen = Boolean(payment) && !user.patient_profile.pt_on_demand_enabled;
  const isPaid = mayOpen && payment?.isPaid === true;
  const ask = () => refreshUser(api);
  useAskAgain(mayOpen && !isPaid, ask);
  useAskAgain(isPaid, ask); // a call of its own: once it is paid, the pauses are short again
  return isPaid;
}
