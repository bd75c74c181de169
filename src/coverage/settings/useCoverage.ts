import { useQuery } from '@tanstack/react-query';

import { fetchUSInsurance, getUsInsuranceEligibleData, type USInsurance } from '@/core/insurance/insurance';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

interface Coverage extends ReturnType<typeof getUsInsuranceEligibleData> {
  insurance: USInsurance | null;
}

/** The patient's insurers, and whether one of them pays. A record that is gone later on pays nothing; its insurers stay in view. */
export function useCoverage() {
  const { api } = useApi();
  const { id } = useUser();
  const queryKey = ['coverage', id];
  return useQuery({
    queryKey,
    queryFn: async ({ client }): Promise<Coverage> => {
      const insurance = await fetchUSInsurance(api, id);
      return {
        ...getUsInsuranceEligibleData(insurance),
        insurance: insurance ?? client.getQueryData<Coverage>(queryKey)?.insurance ?? null,
      };
    },
    gcTime: 0,
    retry: false,
  });
}
