import { useQuery } from '@tanstack/react-query';

import { fetchUSHealthPlanProviders } from '@/core/insurance/insurers';
import { useApi } from '@/core/server/useApi';

/** The insurers by name: those recommended at a zip code, without one all that are known. */
export function useInsurers(zipCode = '') {
  const { api } = useApi();
  return useQuery({ queryKey: ['insurers', zipCode], queryFn: () => fetchUSHealthPlanProviders(api, zipCode), retry: false });
}
