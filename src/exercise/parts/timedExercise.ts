import type { ExerciseDetails } from '@/core/activities/activity';

/** Held for a time instead of being repeated. */
export const isTimed = ({ instructions_icon_name, duration_unit }: ExerciseDetails) =>
  instructions_icon_name === 'timer' && duration_unit === 'seconds';

/** What the timer starts from; 0 when the text gives no number. */
export const timerSeconds = ({ repetitions }: ExerciseDetails) => Number.parseInt(repetitions, 10) || 0;
