import type { HealthJournal } from '@/core/user/user';

import type { TodayNavigation } from '../today/navigation';
import { useShowTodayScreenModals } from './useShowTodayScreenModals';

interface TodayPopUpsProps {
  navigation: TodayNavigation;
  week?: number;
  day?: number;
  dayCompleted: boolean;
  primaryJoint?: HealthJournal['most_painful_location'] | null;
}

/** Draws nothing. Its hooks change often while the app starts: within `TodayScreen` they would draw all of Today again each time. */
export function TodayPopUps({ navigation, week, day, dayCompleted, primaryJoint }: TodayPopUpsProps) {
  useShowTodayScreenModals(navigation, week, day, dayCompleted, primaryJoint);
  return null;
}
