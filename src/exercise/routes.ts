import { lazyScreen } from '@/design-system/layout/lazyScreen';

import './openRules';

/** The flows of exercises and of the other guided activities. */
export const exerciseRoutes = {
  Exercise: lazyScreen(() => import('./ExerciseNavigator')),
  Lesson: lazyScreen(() => import('./lesson/LessonNavigator')),
  FunctionalTest: lazyScreen(() => import('./functional-test/FunctionalTestNavigator')),
  Attestation: lazyScreen(() => import('./attestation/AttestationNavigator')),
  PhysicalExamination: lazyScreen(() => import('./physical-examination/PhysicalExaminationNavigator')),
  GetStarted: lazyScreen(() => import('./introduction/GetStartedNavigator')),
  MeetYourPhysio: lazyScreen(() => import('./meet-your-physio/MeetYourPhysioNavigator')),
  DailyNotificationReminder: lazyScreen(() => import('./reminder/DailyNotificationReminderNavigator')),
};
