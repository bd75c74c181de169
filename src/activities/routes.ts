import type { Activity } from '@/core/activities/activity';
import type { ConfirmationPopupParams } from '@/core/activities/activityActions';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { sheetOptions } from '@/design-system/sheets/sheetOptions';
import { blue } from '@/design-system/tokens/colors';

import './openRules';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    ConfirmationPopup: ConfirmationPopupParams;
    ActivityLibrary: { activityToOpen?: Activity } | undefined;
    RequestPushNotification: undefined;
    WeeklySummaryModal: {
      completedExercises: number;
      totalExercises: number;
      currentProtocolWeek: number;
      currentProtocolWeekId: number;
    };
    ShareWeeklySummaryScreen: { ratio: number };
    ActivityInfoModal: { primaryJoint: string; week: number };
    WaitingForTreatment: { physioName: string };
  }
}

/** The screens of the treatment plan. */
export const activitiesRoutes = {
  ConfirmationPopup: { component: lazyScreen(() => import('./ConfirmationPopupScreen')) },
  ActivityLibrary: {
    component: lazyScreen(() => import('./ActivityLibraryScreen')),
    options: { contentStyle: { backgroundColor: blue._15 } },
  },
  RequestPushNotification: { component: lazyScreen(() => import('./RequestPushNotificationScreen')) },
  WeeklySummaryModal: { component: lazyScreen(() => import('./WeeklySummaryModal')), options: TransparentModalScreenOptions },
  // Opened from a dialog: there an iPhone would make a sheet of it.
  ShareWeeklySummaryScreen: {
    component: lazyScreen(() => import('./ShareWeeklySummaryScreen')),
    options: { presentation: 'fullScreenModal' as const },
  },
  ActivityInfoModal: { component: lazyScreen(() => import('./ActivityInfoModal')) },
  WaitingForTreatment: { component: lazyScreen(() => import('./header/WaitingForTreatmentSheet')), options: sheetOptions },
};

/** What stands in the first tab. */
export const activitiesTabs = {
  Activities: lazyScreen(() => import('./TodayScreen')),
  PausedTreatment: lazyScreen(() => import('./PausedTreatmentScreen')),
};
