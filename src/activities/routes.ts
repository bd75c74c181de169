import { lazyScreen } from '@/design-system/layout/lazyScreen';

import './openRules';

/** The screens of the treatment plan. */
export const activitiesRoutes = {
  Activities: lazyScreen(() => import('./TodayScreen'), { forToday: true }),
  PausedTreatment: lazyScreen(() => import('./PausedTreatmentScreen')),
  ConfirmationPopup: lazyScreen(() => import('./ConfirmationPopupScreen')),
  ActivityLibrary: lazyScreen(() => import('./ActivityLibraryScreen')),
  RequestPushNotification: lazyScreen(() => import('./RequestPushNotificationScreen')),
  WeeklySummaryModal: lazyScreen(() => import('./WeeklySummaryModal')),
  ShareWeeklySummaryScreen: lazyScreen(() => import('./ShareWeeklySummaryScreen')),
  ActivityInfoModal: lazyScreen(() => import('./ActivityInfoModal')),
};
