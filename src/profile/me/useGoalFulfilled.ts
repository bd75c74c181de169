import { useEffect, useEffectEvent } from 'react';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import type { Goal } from '../goals/requests';
import type { useProfileInfo } from './useProfileInfo';

/** Tells the analytics that the patient has reached their goal: when this is first seen, and again after each refresh. */
export function useGoalFulfilled(
  goal: Goal | undefined,
  { goals, painReports, functionReports }: ReturnType<typeof useProfileInfo>,
  weekNumber: number | undefined,
) {
  const isFetching = goals.isFetching || painReports.isFetching || functionReports.isFetching;
  // The only sign of a refresh that brought the same data as before.
  const updatedAt = Math.max(goals.dataUpdatedAt, painReports.dataUpdatedAt, functionReports.dataUpdatedAt);

  const tell = useEffectEvent(() => {
    if (!goal || !painReports.data || !functionReports.data) return;
    const { y: pain } = painReports.data.at(-1) ?? { y: 0 };
    const { y: functionality } = functionReports.data.at(-1) ?? { y: 0 };
    if (goal.pain !== pain || goal.functionality !== functionality) return;
    analytics.track(AnalyticEvents.MY_PAGE.GOAL_FULFILLED, {
      pain_goal_fulfilled: pain,
      function_goal_fulfilled: functionality,
      week_number: weekNumber,
    });
  });
  useEffect(() => {
    if (!isFetching) tell();
  }, [isFetching, updatedAt, weekNumber]);
}
