import type { Activity } from '@/core/activities/activity';
import { lazyScreen } from '@/design-system/layout/lazyScreen';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    W1Health: { activity: Activity; weekNumber?: number };
    WeeklyHealth: { activity: Activity; weekNumber?: number };
    FollowupHealth: { activity: Activity; weekNumber?: number };
  }
}

/** The questionnaires of the treatment. */
export const healthReportsRoutes = {
  W1Health: { component: lazyScreen(() => import('./week1/W1HealthNavigator')), options: { trackScreen: false } as const },
  WeeklyHealth: { component: lazyScreen(() => import('./weekly/WeeklyHealthNavigator')), options: { trackScreen: false } as const },
  FollowupHealth: { component: lazyScreen(() => import('./followUp/FollowupHealthNavigator')), options: { trackScreen: false } as const },
};
