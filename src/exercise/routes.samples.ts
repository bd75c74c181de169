import { exerciseActivity, functionalTestActivity, lessonActivity, plainActivity, type Samples } from '../../test/samples';
import type { exerciseRoutes } from './routes';

export const exerciseSamples: Samples<keyof typeof exerciseRoutes> = {
  Exercise: { params: { activity: exerciseActivity(), libraryItem: false, weekNumber: 2 } },
  Lesson: { params: { activity: lessonActivity, libraryItem: false, weekNumber: 2 } },
  FunctionalTest: { params: { activity: functionalTestActivity, weekNumber: 2 } },
  Attestation: { patient: 'us-trial', params: { activity: plainActivity('attestation_form') } },
  PhysicalExamination: { patient: 'intro', params: { activity: plainActivity('physical_examination') } },
  GetStarted: { patient: 'intro', params: { activity: plainActivity('introduction') } },
  MeetYourPhysio: { patient: 'intro', params: { activity: plainActivity('meet_your_pt') } },
  DailyNotificationReminder: { params: { weekNumber: 2 } },
};
