import { useMutation, useQuery } from '@tanstack/react-query';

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

/** Sends what it is given; My page learns of it, even when the answer comes late. */
export function useChangeGoal() {
  const { api } = useApi();
  const { id } = useUser();
  return useMutation({
    mutationFn: (send: (api: Api, patientId: number) => Promise<unknown>) => send(api, id),
    onSuccess: (_answer, _sent, _held, { client }) => void client.invalidateQueries({ queryKey: [key] }),
  });
}
