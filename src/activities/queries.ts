import { useQuery } from '@tanstack/react-query';

import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { getLibraryActivities, getStatistics } from './requests';

/** The id of the present week is part of the key: once the next week has begun, "last week" is another one. */
export function useLastWeekStats(protocolWeekId: number | undefined) {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    queryKey: ['lastWeekActivityStats', protocolWeekId],
    enabled: protocolWeekId !== undefined,
    queryFn: async () => {
      const { last_week } = (await getStatistics(api, id, 'lastWeek')).stats;
      return { totalExercises: last_week?.total_exercises ?? 0, completedExercises: last_week?.completed_exercises ?? 0 };
    },
  });
}

export function useCurrentWeekStats() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    queryKey: ['currentWeekActivityStats'],
    queryFn: async () => {
      const { current_week } = (await getStatistics(api, id, 'currentWeek')).stats;
      return {
        totalExercises: current_week?.total_exercises ?? 0,
        completedExercises: current_week?.completed_exercises ?? 0,
        totalLessons: current_week?.total_lessons ?? 0,
        completedLessons: current_week?.completed_lessons ?? 0,
      };
    },
  });
}

/** The library is fetched anew each time it opens: the plan may have added to it. */
export function useActivityLibrary() {
  const { api } = useApi();
  const { id } = useUser();
  const { locale } = useAppConfig();
  return useQuery({
    queryKey: ['activityLibrary', id, locale],
    queryFn: () => getLibraryActivities(api, id, locale),
    gcTime: 0,
    retry: false,
  });
}
