import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAskAgain } from '../device/useAskAgain';
import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { readConsultationPayment } from './consultationPayment';

export const PaidConsultationQueryKey = 'paidConsultation';

/** Whether a consultation is paid of which the service has not heard yet. Meanwhile the patient's record is asked for. */
export function useAwaitedConsultation(): boolean {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const user = useUser();
  const { data: isPaid = false, refetch } = useQuery({
    queryKey: [PaidConsultationQueryKey, user.id],
    queryFn: async () => (await readConsultationPayment(user.id))?.isPaid ?? false,
  });
  useEffect(() => void refetch(), [user, refetch]); // each answer may have ended it

  const isAwaited = isPaid && !user.patient_profile.pt_on_demand_enabled;
  useAskAgain(isAwaited, () => refreshUser(api));
  return isAwaited;
}
