import { useQuery } from '@tanstack/react-query';

import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { useGoals } from '../goals/useGoals';
import { functionalReportData, painReportData, reportMapper } from './reports';

function usePainReports() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ queryKey: ['painReports', id], queryFn: async () => reportMapper(await painReportData(api, id)) });
}

function useFunctionReports() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({ queryKey: ['functionReports', id], queryFn: async () => reportMapper(await functionalReportData(api, id)) });
}

/** What the patient wants to reach, and how far the weekly reports say that they have come. */
export const useProfileInfo = () => ({ goals: useGoals(), painReports: usePainReports(), functionReports: useFunctionReports() });
