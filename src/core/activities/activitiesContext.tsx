import { usePrefetchQuery, useQuery, useQueryClient } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useCallback, useMemo, type ReactNode } from 'react';

import { firstHomeTab } from '../navigation/firstHomeTab';
import { namedContext, useAppConfig, useRequiredContext } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import type { Activity, CurrentActivities } from './activity';
import { getActivities } from './currentActivities';

interface Activities {
  /** Null until the first lists have come. */
  currentActivities: CurrentActivities | null;
  /** The latest fetch failed, and none is under way. With lists at hand the patient need not know. */
  fetchFailed: boolean;
  /** Resolves to whether new lists have come. It cancels a fetch that is under way, unless `cancelRefetch` is false. */
  fetchActivities(options?: { cancelRefetch: boolean }): Promise<boolean>;
  /** Marks an activity as done before the new lists come: on a slow line the patient would otherwise do it again in vain. */
  showAsDone(activity: Pick<Activity, 'id' | 'type'>): void;
}

const ActivitiesContext = namedContext<Activities | null>('Activities', null);
export const useActivities = () => useRequiredContext(ActivitiesContext);

/** The device's time to the second, with its offset. */
export const localNow = () => dayjs().format('YYYY-MM-DDTHH:mm:ssZ');

/** `useTodayReload` decides when the lists are fetched again. Only while there are none, the query tries again by itself. */
const hasNone = ({ state }: { state: { data?: CurrentActivities } }) => !state.data;

/** Fetches the plan's current activities and shares them among Today, its header and My page. */
export function ActivitiesContextProvider({ children }: { children: ReactNode }) {
  const { api } = useApi();
  const user = useUser();
  const { id } = user;
  const { locale } = useAppConfig();
  const tab = firstHomeTab(user);
  const lists = {
    queryKey: ['activities', id, locale, tab], // the tab, since the lists of a pause no longer hold once it is over
    queryFn: () => getActivities(api, id, localNow(), locale),
    retry: false,
    staleTime: 5000, // otherwise `useQuery` below would fetch them again at once
  };
  usePrefetchQuery(lists); // sent before the first screen is drawn, which takes a while on old phones
  const {
    data: currentActivities = null,
    isError: fetchFailed,
    refetch,
  } = useQuery({
    ...lists, // which keeps unchanged activities as the same objects, so that their cards are not drawn again
    // After a change of language the old lists stay until the new ones come. Those of a pause would look like a completed day.
    placeholderData: (held, former) => (former?.queryKey.at(-1) === tab ? held : undefined),
    refetchOnWindowFocus: hasNone,
    refetchOnReconnect: hasNone,
  });

  const fetchActivities = useCallback(async (options?: { cancelRefetch: boolean }) => !(await refetch(options)).isError, [refetch]);
  const client = useQueryClient();
  const showAsDone = useCallback(
    (done: Pick<Activity, 'id' | 'type'>) => {
      const mark = <Listed extends Activity>(list: Listed[]) =>
        list.map(one => (one.id === done.id && one.type === done.type ? { ...one, completed_on: localNow() } : one));
      client.setQueriesData(
        { queryKey: ['activities', id] },
        (lists?: CurrentActivities) =>
          lists && {
            activities: mark(lists.activities),
            yesterdays_exercises: mark(lists.yesterdays_exercises),
            todays_exercises: mark(lists.todays_exercises),
            health_questionnaires: mark(lists.health_questionnaires),
          },
      );
    },
    [client, id],
  );
  const value = useMemo(
    () => ({ currentActivities, fetchFailed, fetchActivities, showAsDone }),
    [currentActivities, fetchFailed, fetchActivities, showAsDone],
  );
  return <ActivitiesContext value={value}>{children}</ActivitiesContext>;
}
