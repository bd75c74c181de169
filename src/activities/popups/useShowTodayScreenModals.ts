import { useIsFocused, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { push } from '@/core/navigation/go';
import { usePushService } from '@/core/push/pushService';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import type { HealthJournal } from '@/core/user/user';

import { useLastWeekStats } from '../queries';
import { useActivityInfoModal } from './activityInfo';
import { useInAppReview } from './useInAppReview';
import { useWeeklySummaryModal } from './weeklySummary';

/** Milliseconds for which Today is seen before the information slides over it. */
const infoOpensAfter = 1000;

/**
 * Opens the first pop-up that is due over Today, once all rules have decided. Answering one turns its own rule false, and the next
 * that is due follows.
 */
export function useShowTodayScreenModals(
  navigation: NavigationProp<ParamListBase>,
  week: number | undefined,
  day: number | undefined,
  dayCompleted: boolean | undefined,
  primaryJoint: HealthJournal['most_painful_location'] | null | undefined,
) {
  const isFocused = useIsFocused();
  const isPostponed = useRef(false);
  const infoTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { shouldRequestPermission } = usePushService();
  const protocolWeekId = useCurrentProtocolWeek().data?.id;
  const { data: stats } = useLastWeekStats(protocolWeekId);
  const location = primaryJoint?.location;
  const { shouldShow: reviewIsDue, tryShowInAppReview } = useInAppReview({ day, week, dayCompleted });
  const { shouldShow: summaryIsDue } = useWeeklySummaryModal(day, week, protocolWeekId, stats?.completedExercises);
  const { shouldShow: infoIsDue } = useActivityInfoModal(week, location);

  const openInfo = useEffectEvent((dueIn: number, joint: string) => {
    if (navigation.isFocused()) push(navigation, 'ActivityInfoModal', { week: dueIn, primaryJoint: joint });
    else isPostponed.current = true;
  });

  const showFirstDue = useEffectEvent(() => {
    clearTimeout(infoTimer.current); // a second one would open the information again, right after the patient has closed it
    if (week === undefined || reviewIsDue === undefined || summaryIsDue === undefined || infoIsDue === undefined) return;
    // Nothing opens over a call or an exercise; it waits until the patient is back on Today.
    isPostponed.current = !navigation.isFocused(); // asked directly, since `useIsFocused` is a little late
    if (isPostponed.current) return;

    if (shouldRequestPermission) push(navigation, 'RequestPushNotification');
    else if (reviewIsDue) void tryShowInAppReview();
    else if (summaryIsDue && stats && protocolWeekId !== undefined) {
      push(navigation, 'WeeklySummaryModal', { ...stats, currentProtocolWeekId: protocolWeekId, currentProtocolWeek: week });
    } else if (infoIsDue && location) {
      infoTimer.current = setTimeout(() => openInfo(week, location), infoOpensAfter);
    }
  });

  useEffect(
    () => showFirstDue(),
    [shouldRequestPermission, reviewIsDue, summaryIsDue, infoIsDue, week, location, protocolWeekId, stats, navigation],
  );

  const catchUp = useEffectEvent(() => {
    if (isPostponed.current) showFirstDue();
  });
  useEffect(() => {
    if (isFocused) catchUp();
  }, [isFocused]);
}
