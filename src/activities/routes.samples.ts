import type { Samples } from '../../test/samples';
import type { activitiesRoutes, activitiesTabs } from './routes';

export const activitiesSamples: Samples<keyof typeof activitiesRoutes | keyof typeof activitiesTabs> = {
  Activities: [{}, { patient: 'overdue' }],
  PausedTreatment: { patient: 'paused' },
  ConfirmationPopup: { params: { analyticsScreenName: 'ExerciseCompleted', activityType: 'exercise' } },
  ActivityLibrary: {},
  RequestPushNotification: {},
  WeeklySummaryModal: { params: { completedExercises: 6, totalExercises: 8, currentProtocolWeek: 2, currentProtocolWeekId: 2 } },
  ShareWeeklySummaryScreen: { params: { ratio: 0.75 } },
  ActivityInfoModal: { params: { primaryJoint: 'knee', week: 8 } },
  WaitingForTreatment: { params: { physioName: 'Anna' } },
};
