import type { TextLessonActivity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import { completeActivityHelper } from '@/core/activities/completeActivity';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { logCustomEvent } from '@/core/telemetry/customerEvents';
import { timeout } from '@/core/timeout';
import { useUser } from '@/core/user/useUser';
import type { User } from '@/core/user/user';

import { useLessonContext } from './lessonContext';

/** The server needs no week for it: a lesson can be done while the week is not known. */
async function markComplete(api: Api, user: User, activity: TextLessonActivity, weekNumber: number | undefined) {
  const { name: lesson_name, part: lesson_part } = activity.text_lesson;
  await Promise.all([timeout(500), completeActivityHelper(api, user.id, activity)]);
  analytics.track(AnalyticEvents.ACTIVITY.COMPLETED, {
    activity_id: activity.id,
    lesson_name,
    lesson_part,
    activity_type: ActivityTypeForLegacyTracking[activity.type],
    week_number: weekNumber ?? null,
  });
  logCustomEvent('textLessonCompleted', { lesson_name, lesson_part });
}

/** Reports the lesson as done, then hands over to "Done!". Fails when the server did not take it. */
export function useLessonCompletion() {
  const { activity, weekNumber, routeKey } = useLessonContext();
  const { api } = useApi();
  const user = useUser();
  const { onActivityCompleted } = useActivityActions();

  return async () => {
    await markComplete(api, user, activity, weekNumber);
    onActivityCompleted(
      activity.type,
      AnalyticScreens.LESSON.COMPLETED,
      { translateHeader: 'TRANSLATION.QUIZ.DONE', illustrationUrl: activity.text_lesson.image_url },
      routeKey,
    );
  };
}
