import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import type { ErrorDialogParams } from '@/core/root/actions';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { logCustomEvent } from '@/core/telemetry/customerEvents';
import { timeout } from '@/core/timeout';

import { useLessonContext } from './lessonContext';

/** Reports the lesson as done, then hands over to "Done!". The week is only for analytics, and may not be known yet. */
export function useLessonCompletion() {
  const { activity, weekNumber, routeKey } = useLessonContext();
  const completeActivity = useCompleteActivity(routeKey);
  const { name: lesson_name, part: lesson_part, image_url: illustrationUrl } = activity.text_lesson;

  return async (failure?: ErrorDialogParams) => {
    const completed = await completeActivity({
      activity,
      save: send => Promise.all([timeout(500), send()]),
      tracking: {
        activity_id: activity.id,
        lesson_name,
        lesson_part,
        activity_type: ActivityTypeForLegacyTracking[activity.type],
        week_number: weekNumber ?? null,
      },
      analyticsScreenName: AnalyticScreens.LESSON.COMPLETED,
      popup: { translateHeader: 'TRANSLATION.QUIZ.DONE', illustrationUrl },
      failure,
    });
    if (completed) logCustomEvent('textLessonCompleted', { lesson_name, lesson_part });
    return completed;
  };
}
