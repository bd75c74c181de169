import { replaceEqualDeep } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useCallback, useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';

import { useAppState } from '../device/useAppState';
import { useIsOffline } from '../device/useIsOffline';
import { namedContext, useAppConfig, useRequiredContext } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import type { CurrentActivities } from './activity';
import { getActivities } from './currentActivities';

interface Activities {
  /** Null until the first lists have come. */
  currentActivities: CurrentActivities | null;
  /** The latest fetch failed. With lists at hand the patient need not know. */
  fetchFailed: boolean;
  fetchActivities(): Promise<void>;
}

const ActivitiesContext = namedContext<Activities | null>('Activities', null);
export const useActivities = () => useRequiredContext(ActivitiesContext);

/** The device's time to the second, with its offset. */
export const localNow = () => dayjs().format('YYYY-MM-DDTHH:mm:ssZ');

/** Fetches the plan's current activities and shares them among Today, its header and My page. */
export function ActivitiesContextProvider({ children }: { children: ReactNode }) {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const { locale } = useAppConfig();
  const [currentActivities, setCurrentActivities] = useState<CurrentActivities | null>(null);
  const [fetchFailed, setFetchFailed] = useState(false);

  const fetchActivities = useCallback(async () => {
    try {
      const fetched = await getActivities(api, id, localNow(), locale);
      setCurrentActivities(shown => replaceEqualDeep(shown, fetched)); // unchanged activities stay the same records: their cards are not drawn again
      setFetchFailed(false);
    } catch (error) {
      setFetchFailed(true);
      escalateError(error, null);
    }
  }, [api, id, locale, escalateError]);

  useEffect(() => {
    void fetchActivities();
  }, [fetchActivities]);

  // A first fetch that failed is made up for as soon as there is hope.
  const fetchMissing = () => {
    if (fetchFailed && !currentActivities) void fetchActivities();
  };
  const isOffline = useIsOffline();
  const onOnline = useEffectEvent(fetchMissing);
  useEffect(() => {
    if (!isOffline) onOnline();
  }, [isOffline]);
  useAppState(isActive => {
    if (isActive) fetchMissing();
  });

  const value = useMemo(() => ({ currentActivities, fetchFailed, fetchActivities }), [currentActivities, fetchFailed, fetchActivities]);
  return <ActivitiesContext value={value}>{children}</ActivitiesContext>;
}
