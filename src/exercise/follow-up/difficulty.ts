import type { ExerciseDetails } from '@/core/activities/activity';
import type { TranslationKey } from '@/localisation/textKeys';

import { ExercisePrimaryFunction } from '../exerciseLists';

export type Difficulty = 'easy' | 'medium' | 'hard';
export type Adjustment = 'yes' | 'no';

type Level = Pick<ExerciseDetails, 'level' | 'max_level'>;

const band = 'resistance_band';
const highestLevel = ({ level, max_level }: Level) => max_level || level;

/** Whether the patient is asked for another level next time. */
export function showAdjustDifficulty(difficulty: Difficulty | undefined, exercise: Level): boolean {
  if (difficulty === 'easy') return highestLevel(exercise) > 1 && exercise.level < highestLevel(exercise);
  return difficulty === 'hard' && exercise.level > 1;
}

export const nextLevelNeedsBand = ({ next_level_equipment }: ExerciseDetails) => next_level_equipment?.includes(band) ?? false;

export function adjustmentQuestion(difficulty: Difficulty, exercise: ExerciseDetails): TranslationKey {
  if (difficulty === 'hard') return 'TRANSLATION.EXERCISE_PAGE.DECREASE_DIFFICULTY_QUESTION';
  return nextLevelNeedsBand(exercise) && !exercise.equipment.includes(band)
    ? 'TRANSLATION.EXERCISE_PAGE.INCREASE_DIFFICULTY_QUESTION_RESISTANCE_BAND'
    : 'TRANSLATION.EXERCISE_PAGE.INCREASE_DIFFICULTY_QUESTION';
}

/** The advice for a rating; none where the patient is asked for another level instead. */
export function bodyForCurrentConfiguration(difficulty: Difficulty, exercise: ExerciseDetails): TranslationKey | undefined {
  const isMobility = exercise.primary_function === ExercisePrimaryFunction.MOBILITY;
  const hasBand = exercise.equipment.includes(band);
  switch (difficulty) {
    case 'easy':
      if (isMobility) return 'TRANSLATION.EXERCISE_PAGE.MOBILITY_EASY';
      if (exercise.level !== highestLevel(exercise)) return undefined;
      return hasBand ? 'TRANSLATION.EXERCISE_PAGE.RESISTANCE_BAND_TOO_EASY' : 'TRANSLATION.EXERCISE_PAGE.MAXIMUM_LEVEL_TOO_EASY';
    case 'medium':
      return isMobility ? 'TRANSLATION.EXERCISE_PAGE.MOBILITY_DIFFICULTY_JUST_RIGHT' : 'TRANSLATION.EXERCISE_PAGE.DIFFICULTY_JUST_RIGHT';
    case 'hard':
      if (isMobility) return 'TRANSLATION.EXERCISE_PAGE.MOBILITY_HARD';
      if (exercise.level > 1) return undefined;
      return hasBand ? 'TRANSLATION.EXERCISE_PAGE.RESISTANCE_BAND_TOO_HARD' : 'TRANSLATION.EXERCISE_PAGE.MINIMUM_LEVEL_TOO_HARD';
  }
}
