import { customerMessaging } from '@/platform/customerMessaging';

/** What the messages to patients are chosen by. Nothing that a patient wrote ever goes there. */
const names = {
  textLessonCompleted: 'Text Lesson Completed',
  resistanceBandNeeded: 'Resistance Band Needed',
} as const;

export const logCustomEvent = (event: keyof typeof names, properties?: Record<string, string | number>) =>
  customerMessaging.logEvent(names[event], properties);
