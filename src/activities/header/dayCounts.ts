import type { ActivityTypeEnum, CurrentActivities } from '@/core/activities/activity';

import { isDone } from '../today/todayRules';

const paymentTypes: ActivityTypeEnum[] = [
  'subscription',
  'update_payment_method',
  'self_care_activation',
  'attestation_form',
  'book_medical_referral_meeting',
];

/** How much of the day is done and left. It counts the server's lists, also what Today hides. */
export function dayCounts(current: CurrentActivities | null) {
  const { activities = [], todays_exercises = [], health_questionnaires = [], yesterdays_exercises = [] } = current ?? {};
  const today = [...todays_exercises, ...activities, ...health_questionnaires];
  const done = today.filter(isDone).length;
  const left = today.length - done;
  return {
    completedActivitiesToday: done,
    notCompletedActivitiesToday: left,
    regularScheduledActivities: left,
    missedExercisesTodo: yesterdays_exercises.filter(activity => !isDone(activity)).length,
    hasPaymentActivity: activities.some(activity => !isDone(activity) && paymentTypes.includes(activity.type)),
  };
}
