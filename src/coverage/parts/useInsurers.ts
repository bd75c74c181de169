import { useQuery } from '@tanstack/react-query';

import { fetchUSHealthPlanProviders } from '@/core/insurance/insurers';
import { useApi } from '@/core/server/useApi';

/** All insurers of the country, or with a zip code those that most people there have. */
export function useInsurers(zipCode?: string) {
  const { api } = useApi();
  return useQuery({
    queryKey: ['insurers', zipCode ?? 'all'],
    queryFn: () => fetchUSHealthPlanProviders(api, zipCode),
    staleTime: Infinity,
    retry: false,
    refetchOnWindowFocus: false,
  });
}
