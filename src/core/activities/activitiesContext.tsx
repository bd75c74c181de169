import { keepPreviousData, useQuery, type Query } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useCallback, useEffect, useMemo, type ReactNode } from 'react';

import { namedContext, useAppConfig, useRequiredContext } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import type { CurrentActivities } from './activity';
import { getActivities } from './currentActivities';

interface Activities {
  /** Null until the first lists have come. */
  currentActivities: CurrentActivities | null;
  /** The latest fetch failed, and none is under way. With lists at hand the patient need not know. */
  fetchFailed: boolean;
  fetchActivities(): Promise<void>;
}

const ActivitiesContext = namedContext<Activities | null>('Activities', null);
export const useActivities = () => useRequiredContext(ActivitiesContext);

/** The device's time to the second, with its offset. */
export const localNow = () => dayjs().format('YYYY-MM-DDTHH:mm:ssZ');

/** Today decides when its lists are fetched anew. A first fetch that failed is made up for as soon as there is hope. */
const hasNone = ({ state }: Query<CurrentActivities>) => !state.data;

/** Fetches the plan's current activities and shares them among Today, its header and My page. */
export function ActivitiesContextProvider({ children }: { children: ReactNode }) {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const { locale } = useAppConfig();
  const {
    data: currentActivities = null,
    isError: fetchFailed,
    error,
    refetch,
  } = useQuery({
    queryKey: ['activities', id, locale],
    // Unchanged activities stay the same records: their cards are not drawn again.
    queryFn: () => getActivities(api, id, localNow(), locale),
    placeholderData: keepPreviousData,
    retry: false,
    refetchOnWindowFocus: hasNone,
    refetchOnReconnect: hasNone,
  });

  useEffect(() => {
    if (error) escalateError(error, null);
  }, [error, escalateError]);

  const fetchActivities = useCallback(async () => {
    await refetch();
  }, [refetch]);
  const value = useMemo(() => ({ currentActivities, fetchFailed, fetchActivities }), [currentActivities, fetchFailed, fetchActivities]);
  return <ActivitiesContext value={value}>{children}</ActivitiesContext>;
}
