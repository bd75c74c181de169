import { useEffect, useEffectEvent, useState } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import { useActivityActions } from '@/core/activities/activityActions';
import { useCurrentAppointments } from '@/core/appointments/queries';
import { useAppState } from '@/core/device/useAppState';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';

import type { TodayNavigation } from './navigation';

/** Keeps the day fresh: when the app or the screen comes back into view, and on a press on the tab. Tells whether lists are on their way. */
export function useTodayReload(navigation: TodayNavigation, isOffline: boolean): boolean {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { currentActivities, fetchActivities } = useActivities();
  const { listNeedsReloading, setListNeedsReloading } = useActivityActions();
  const week = useCurrentProtocolWeek();
  const appointments = useCurrentAppointments();
  const [isReloading, setReloading] = useState(false);

  async function reloadActivities() {
    setReloading(true);
    await fetchActivities();
    setReloading(false);
  }

  function refreshAllElse() {
    refreshUser(api).catch(() => {}); // the record at hand stays
    void week.refetch();
    void appointments.refetch();
    setListNeedsReloading(false);
  }

  useAppState(isActive => {
    if (!isActive || !navigation.isFocused()) return;
    if (week.data) void week.refetch({ cancelRefetch: false });
    if (appointments.data) void appointments.refetch({ cancelRefetch: false });
    if (currentActivities) void reloadActivities();
  });

  const onFocus = useEffectEvent(() => {
    if (isOffline || !listNeedsReloading) return;
    refreshAllElse();
    void reloadActivities();
  });
  const onTabPress = useEffectEvent(() => {
    if (isOffline) return;
    refreshAllElse();
    void fetchActivities();
  });
  useEffect(() => {
    const subscriptions = [navigation.addListener('focus', () => onFocus()), navigation.addListener('tabPress', () => onTabPress())];
    return () => subscriptions.forEach(unsubscribe => unsubscribe());
  }, [navigation]);

  return isReloading;
}
