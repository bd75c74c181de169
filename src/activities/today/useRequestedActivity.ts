import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import type { ActivityTypeEnum, PlanActivity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import type { OpenActivityRequest } from '@/core/navigation/routes';
import { immediate } from '@/core/timeout';

import type { TodayProps } from './navigation';
import { isDone } from './todayRules';

const types: Record<OpenActivityRequest['type'], ActivityTypeEnum[]> = {
  physical_examination: ['physical_examination'],
  self_care: ['update_payment_method', 'self_care_activation'],
};

/**
 * Opens the activity that a notification asked for, once the lists are loaded and Today is in front. It may be newer than the lists: the
 * request is dropped only if the next lists do not contain it either.
 */
export function useRequestedActivity({ navigation, route }: TodayProps, activities: PlanActivity[] | undefined) {
  const { openActivity } = useActivityActions();
  const { fetchActivities } = useActivities();
  const isFocused = useIsFocused();
  const request = route.params?.openActivity;
  const lookedUp = useRef<OpenActivityRequest>(undefined);

  const forget = () => navigation.setParams({ openActivity: undefined });
  async function awaitNewer() {
    await fetchActivities({ cancelRefetch: false });
    await immediate(); // until Today has drawn the new lists, and the effect below has looked through them
    forget();
  }

  const open = useEffectEvent((asked: OpenActivityRequest, among: PlanActivity[]) => {
    const found = among.find(activity => types[asked.type].includes(activity.type) && !isDone(activity));
    if (found) {
      forget();
      openActivity(found);
    } else if (lookedUp.current !== asked) {
      lookedUp.current = asked;
      void awaitNewer();
    }
  });
  useEffect(() => {
    if (request && activities && isFocused) open(request, activities);
  }, [request, activities, isFocused]);
}
