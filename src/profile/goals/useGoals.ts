import { useIsMutating, useMutation, useQuery } from '@tanstack/react-query';

import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { getCurrentGoal } from './requests';

const key = 'goals';

export function useGoals() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ queryKey: [key, id], queryFn: () => getCurrentGoal(api, id) });
}

/** Sends what it is given; My page learns of it, even when the answer comes late. The change is under way until the goal has been read anew. */
export function useChangeGoal() {
  const { api } = useApi();
  const { id } = useUser();
  return useMutation({
    mutationKey: [key],
    mutationFn: (send: (api: Api, patientId: number) => Promise<unknown>) => send(api, id),
    onSuccess: (_answer, _sent, _held, { client }) => client.invalidateQueries({ queryKey: [key] }),
  });
}

/** Until then nobody knows the goal that an editor should start from. */
export const useIsChangingGoal = () => useIsMutating({ mutationKey: [key] }) > 0;
