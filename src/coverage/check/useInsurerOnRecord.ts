import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { fetchUSInsurance } from '@/core/insurance/insurance';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { useInsurers } from '../parts/useInsurers';

/** The insurer that the service knows of, once it is found in the list. */
export function useInsurerOnRecord() {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const navigation = useNavigation();
  const record = useQuery({
    queryKey: ['insuranceOnRecord', id],
    queryFn: () => fetchUSInsurance(api, id),
    staleTime: Infinity,
    gcTime: 0, // the next check may find another one on record
    retry: false,
  });
  const insurers = useInsurers();

  const error = record.error ?? (record.data && insurers.error);
  const tell = useEffectEvent((failure: Error) => {
    if (navigation.isFocused()) escalateError(failure); // else "HealthPlanSelection" is open, which shows the failure itself
  });
  useEffect(() => {
    if (error) tell(error);
  }, [error]);

  return record.data ? insurers.data?.find(({ name }) => name === record.data?.insurance_company_name) : undefined;
}
