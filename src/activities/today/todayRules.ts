import type { Activity, CurrentActivities, PlanActivity } from '@/core/activities/activity';

export const isDone = ({ completed_on }: Activity) => Boolean(completed_on);

/** What a patient sees of the plan's activities. */
export const visibleActivities = (activities: PlanActivity[], rules: { hidesHeadsUp: boolean; meetsAtClinic: boolean }) =>
  activities.filter(
    ({ type, required }) =>
      !(rules.hidesHeadsUp && type === 'self_care_activation' && !required) && !(rules.meetsAtClinic && type === 'introduction'),
  );

export const isDayCompleted = ({ activities, todays_exercises, health_questionnaires }: CurrentActivities) =>
  [...activities, ...todays_exercises, ...health_questionnaires].every(isDone);

/** In the Swedish market everything waits until the open payment is settled. */
export const hasPaymentLock = (market: string, activities: PlanActivity[]) =>
  market === 'SE' && activities.some(activity => activity.type === 'update_payment_method' && !isDone(activity));

/**
 * In the introduction week the patient goes through the list in order: open is everything up to the card after the last done one.
 * Gives the index of the last open card.
 */
export const lastUnlocked = (activities: PlanActivity[], week: number | undefined, weekZeroUnlocked: boolean) =>
  week === 0 && !weekZeroUnlocked ? activities.findLastIndex(isDone) + 1 : Infinity;

/** When Today asks to invite a friend: on one day of the first week, and on every day of week 6. */
export const isInvitationDay = (week: number | undefined, day: number | undefined) => week === 6 || (week === 1 && day === 5);
