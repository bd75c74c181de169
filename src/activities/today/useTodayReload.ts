import { useEffect, useEffectEvent, useRef } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import { useActivityActions } from '@/core/activities/activityActions';
import { useCurrentAppointments } from '@/core/appointments/queries';
import { useAppState } from '@/core/device/useAppState';
import { dateNow, useToday } from '@/core/device/useToday';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { useUser } from '@/core/user/useUser';

import type { TodayNavigation } from './navigation';

/**
 * Keeps the day fresh: when the app, the screen or the connection comes back, when a new day begins, and on a press on the tab. The
 * cards at hand stay in place and take presses meanwhile.
 */
export function useTodayReload(navigation: TodayNavigation, isOffline: boolean): void {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const user = useUser();
  const { currentActivities, fetchActivities } = useActivities();
  const { listNeedsReloading, reloadToday } = useActivityActions();
  const week = useCurrentProtocolWeek();
  const appointments = useCurrentAppointments();
  const today = useToday();
  const loadedOn = useRef(today);

  function loadDay() {
    loadedOn.current = dateNow();
    void reloadToday();
  }

  useAppState(isActive => {
    if (!isActive || !navigation.isFocused()) return;
    if (!isOffline && loadedOn.current !== dateNow()) return loadDay();
    if (currentActivities) void fetchActivities({ cancelRefetch: false }); // first, since it tells the service the patient's day
    if (week.data) void week.refetch({ cancelRefetch: false });
    if (appointments.data) void appointments.refetch({ cancelRefetch: false });
  });

  // The user record may still be from before the treatment began, and lack the groups that come with it.
  const hasJustBegun = user.state === 'in_introduction' && Boolean(week.data?.week_number);
  const catchUpWithBeginning = useEffectEvent(() => {
    if (hasJustBegun) refreshUser(api).catch(() => {}); // the record at hand stays
  });
  useEffect(() => catchUpWithBeginning(), [hasJustBegun]);

  const catchUp = useEffectEvent(() => {
    if (isOffline || !navigation.isFocused()) return;
    if (listNeedsReloading || loadedOn.current !== dateNow()) loadDay();
  });
  useEffect(() => catchUp(), [isOffline, today]);

  const onTabPress = useEffectEvent(() => {
    if (!isOffline) void reloadToday();
  });
  useEffect(() => {
    const subscriptions = [navigation.addListener('focus', () => catchUp()), navigation.addListener('tabPress', () => onTabPress())];
    return () => subscriptions.forEach(unsubscribe => unsubscribe());
  }, [navigation]);
}
