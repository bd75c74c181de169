import { useQuery } from '@tanstack/react-query';

import { getOneTimeProductPrice } from '@/core/payments/prices';
import { useApi } from '@/core/server/useApi';

/** What a single consultation costs. */
export function usePTOnDemandPrice(options: { enabled?: boolean } = {}) {
  const { api } = useApi();
  return useQuery({ queryKey: ['OneTimeProductPrice'], queryFn: () => getOneTimeProductPrice(api, 'pt_on_demand'), ...options });
}
