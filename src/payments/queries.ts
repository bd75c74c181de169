import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useApi } from '@/core/server/useApi';
import { getTrial, TrialQueryKey } from '@/core/subscriptions/trial';
import { useUser } from '@/core/user/useUser';

/** The state of a US patient's free trial, asked for again whenever the patient's record changes. */
export function useTrial() {
  const { api } = useApi();
  const user = useUser();
  const { data, refetch } = useQuery({ queryKey: [TrialQueryKey, user.id], queryFn: () => getTrial(api, user.id), retry: false });

  useEffect(() => {
    void refetch({ cancelRefetch: false });
  }, [user, refetch]);

  return data;
}
