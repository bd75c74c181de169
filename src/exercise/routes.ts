import type { Activity, ExerciseActivity, FunctionalTestActivity, TextLessonActivity } from '@/core/activities/activity';
import { lazyScreen } from '@/design-system/layout/lazyScreen';

import './openRules';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Exercise: { activity: ExerciseActivity; libraryItem: boolean; weekNumber?: number };
    Lesson: { activity: TextLessonActivity; libraryItem: boolean; weekNumber?: number };
    FunctionalTest: { activity: FunctionalTestActivity; weekNumber?: number };
    Attestation: { activity: Activity };
    PhysicalExamination: { activity: Activity };
    GetStarted: { activity: Activity };
    MeetYourPhysio: { activity: Activity };
    DailyNotificationReminder: { weekNumber?: number; screen?: string; params?: object };
  }
}

/** The flows of exercises and of the other guided activities. */
export const exerciseRoutes = {
  Exercise: { component: lazyScreen(() => import('./ExerciseNavigator')), options: { trackScreen: false } as const },
  Lesson: { component: lazyScreen(() => import('./lesson/LessonNavigator')), options: { trackScreen: false } as const },
  FunctionalTest: {
    component: lazyScreen(() => import('./functional-test/FunctionalTestNavigator')),
    options: { trackScreen: false } as const,
  },
  Attestation: { component: lazyScreen(() => import('./attestation/AttestationNavigator')) },
  PhysicalExamination: { component: lazyScreen(() => import('./physical-examination/PhysicalExaminationNavigator')) },
  GetStarted: { component: lazyScreen(() => import('./introduction/GetStartedNavigator')) },
  MeetYourPhysio: { component: lazyScreen(() => import('./meet-your-physio/MeetYourPhysioNavigator')) },
  DailyNotificationReminder: { component: lazyScreen(() => import('./reminder/DailyNotificationReminderNavigator')) },
};
