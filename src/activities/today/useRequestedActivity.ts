import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { ActivityTypeEnum, PlanActivity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import type { OpenActivityRequest } from '@/core/navigation/routes';

import type { TodayProps } from './navigation';
import { isDone } from './todayRules';

const types: Record<OpenActivityRequest['type'], ActivityTypeEnum[]> = {
  physical_examination: ['physical_examination'],
  self_care: ['update_payment_method', 'self_care_activation'],
};

/**
 * Opens, once the activities are there and Today is in front, the one that a notification asked for. The request is forgotten with it.
 */
export function useRequestedActivity({ navigation, route }: TodayProps, activities: PlanActivity[] | undefined) {
  const { openActivity } = useActivityActions();
  const isFocused = useIsFocused();
  const request = route.params?.openActivity;

  const open = useEffectEvent(({ type }: OpenActivityRequest, among: PlanActivity[]) => {
    const found = among.find(activity => types[type].includes(activity.type) && !isDone(activity));
    navigation.setParams({ openActivity: undefined });
    if (found) openActivity(found);
  });
  useEffect(() => {
    if (request && activities && isFocused) open(request, activities);
  }, [request, activities, isFocused]);
}
