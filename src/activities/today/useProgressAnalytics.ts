import { useEffect } from 'react';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

/** For each completed day of the first week, in the order of the days. */
const completedDay = Object.values(AnalyticEvents.PROGRESS);

/** Tells analytics that a day of the first week is completed. */
export function useProgressAnalytics(dayCompleted: boolean, week: number | undefined, day: number | undefined) {
  useEffect(() => {
    const event = dayCompleted && week === 1 && day !== undefined ? completedDay[day - 1] : undefined;
    if (event) analytics.track(event);
  }, [dayCompleted, week, day]);
}
