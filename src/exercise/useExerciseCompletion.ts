import { useState } from 'react';

import { useCompleteActivity, useIsCompleting } from '@/core/activities/useCompleteActivity';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { timeout } from '@/core/timeout';

import { useExerciseContext } from './exerciseContext';
import { randomHeader } from './follow-up/praise';

interface ExerciseCompletion {
  comment: string;
  /** The level that the patient asks for next time: "easy" is ready for a tougher one, "medium" keeps the present one. */
  exercise: { difficulty: 'easy' | 'medium' | 'hard'; level: number };
}

/** For those who are not asked how it went. */
export const withoutRating = (comment: string): ExerciseCompletion => ({ comment, exercise: { difficulty: 'medium', level: 1 } });

/** Sends the completion and hands over to the praise. Gives false after a failure: the screen keeps what was entered. */
export function useExerciseCompletion() {
  const { due: activity, weekNumber, routeKey, onPraised } = useExerciseContext();
  const completeActivity = useCompleteActivity(routeKey);
  const isCompleting = useIsCompleting(activity);
  const [hasJustEnded, setHasJustEnded] = useState(false);
  const busy = isCompleting || hasJustEnded;

  async function complete(body: ExerciseCompletion, beforeSending?: () => void) {
    if (busy) return false;
    beforeSending?.();
    const completed = await completeActivity({
      activity,
      body,
      save: send => Promise.all([timeout(500), send()]),
      tracking: { activity_id: activity.id, activity_type: activity.type, week_number: weekNumber || null },
      analyticsScreenName: AnalyticScreens.EXERCISE.COMPLETED,
      popup: { translateHeader: randomHeader(), illustrationUrl: activity.exercise.image_url, onClose: onPraised },
      failure: { translateHeader: 'TRANSLATION.ERROR_MESSAGES.SUBMIT_ACTIVITY_ERROR' },
    });
    setHasJustEnded(true);
    setTimeout(setHasJustEnded, 2000, false);
    return completed;
  }

  return { busy, complete };
}
