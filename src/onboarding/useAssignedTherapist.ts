import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { assignTherapist } from '@/core/onboarding/requests';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { useWhileOpen } from '@/core/useWhileOpen';

/**
 * Has a physiotherapist assigned to the patient. The screens share one request: the next screen finds it running, done or failed.
 * With `isAutomatic` it is sent when the screen opens.
 */
export function useAssignedTherapist({ isAutomatic }: { isAutomatic: boolean }) {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { id, patient_profile } = useUser();
  const whileOpen = useWhileOpen();
  const isAssigned = Boolean(patient_profile.therapist_id);

  const { refetch, isFetching, isPending } = useQuery({
    queryKey: ['assignedTherapist', id],
    queryFn: async () => {
      await assignTherapist(api, id);
      await refreshUser(api);
      return true;
    },
    enabled: false,
    retry: false,
  });

  const assign = async () => (await whileOpen(refetch({ cancelRefetch: false })))?.error;

  /** Shows a failure only once. Closing the dialog tries again silently: offline, one dialog would otherwise follow the other for ever. */
  async function tryAgain() {
    const error = await assign();
    if (error) escalateError(error, { onClose: () => void assign() });
  }

  const begin = useEffectEvent(() => void tryAgain());
  useEffect(() => {
    if (isAutomatic && !isAssigned) begin();
  }, [isAutomatic, isAssigned]);

  return { isAssigned, isAssigning: isFetching || (isAutomatic && isPending), tryAgain };
}
