import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import { CURRENT_APPOINTMENT_QUERY_KEY } from '@/core/appointments/queries';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { CurrentProtocolWeekKey } from '@/core/treatment/protocolWeek';

/** Fetches anew all that Today shows, and gives whether its lists have come. */
export function useRefreshToday() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { fetchActivities } = useActivities();
  const queryClient = useQueryClient();

  return useCallback(() => {
    const lists = fetchActivities(); // first, since it tells the service the patient's day
    refreshUser(api).catch(() => {}); // the record at hand stays
    void queryClient.refetchQueries({ queryKey: [CurrentProtocolWeekKey] });
    void queryClient.refetchQueries({ queryKey: [CURRENT_APPOINTMENT_QUERY_KEY] });
    return lists;
  }, [api, fetchActivities, queryClient, refreshUser]);
}
