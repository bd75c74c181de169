import { useRef, useState } from 'react';

import { completeActivityHelper } from '@/core/activities/completeActivity';
import { useApi } from '@/core/server/useApi';
import { timeout } from '@/core/timeout';
import { useUser } from '@/core/user/useUser';

import { useExerciseContext } from './exerciseContext';

interface ExerciseCompletion {
  comment: string;
  /** The level that the patient asks for next time: "easy" is ready for a tougher one, "medium" keeps the present one. */
  exercise: { difficulty: 'easy' | 'medium' | 'hard'; level: number };
}

/** For those who are not asked how it went. */
export const withoutRating = (comment: string): ExerciseCompletion => ({ comment, exercise: { difficulty: 'medium', level: 1 } });

/** Sends the completion, one at a time, and hands over to the praise. After a failure, told as false, the screen keeps what was entered. */
export function useExerciseCompletion() {
  const { activity, onDone } = useExerciseContext();
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const [busy, setBusy] = useState(false);
  const underWay = useRef(false);

  function settle() {
    setTimeout(() => {
      underWay.current = false;
      setBusy(false);
    }, 2000);
  }

  async function complete(body: ExerciseCompletion, beforeSending?: () => void) {
    if (underWay.current) return false;
    underWay.current = true;
    setBusy(true);
    beforeSending?.();
    try {
      await Promise.all([timeout(500), completeActivityHelper(api, id, activity, body)]);
    } catch (error) {
      settle();
      escalateError(error, { translateHeader: 'TRANSLATION.ERROR_MESSAGES.SUBMIT_ACTIVITY_ERROR' });
      return false;
    }
    settle();
    onDone();
    return true;
  }

  return { busy, complete };
}
