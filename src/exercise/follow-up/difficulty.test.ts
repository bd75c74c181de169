import { assignedExercise } from '../../../server/data/exercises.ts';
import { adjustmentQuestion, bodyForCurrentConfiguration, showAdjustDifficulty, type Difficulty } from './difficulty';

const band = ['resistance_band' as const];

test.each<[Difficulty, string, object, string | undefined]>([
  ['easy', 'at level 2 of 3', { level: 2 }, 'INCREASE_DIFFICULTY_QUESTION'],
  ['easy', 'before a level with a band', { next_level_equipment: band }, 'INCREASE_DIFFICULTY_QUESTION_RESISTANCE_BAND'],
  ['easy', 'at its highest level', { level: 3 }, 'MAXIMUM_LEVEL_TOO_EASY'],
  ['easy', 'without a highest level', { max_level: null }, 'MAXIMUM_LEVEL_TOO_EASY'],
  ['easy', 'at its highest level, with a band', { level: 3, equipment: band }, 'RESISTANCE_BAND_TOO_EASY'],
  ['medium', 'at any level', {}, 'DIFFICULTY_JUST_RIGHT'],
  ['hard', 'above level 1', { level: 2 }, 'DECREASE_DIFFICULTY_QUESTION'],
  ['hard', 'at level 1', { level: 1 }, 'MINIMUM_LEVEL_TOO_HARD'],
  ['hard', 'at level 1, for mobility', { level: 1, primary_function: 'mobility' }, 'MOBILITY_HARD'],
])('rated "%s" %s, the patient is told or asked what fits', (difficulty, _when, details, said) => {
  const exercise = { ...assignedExercise('sit_to_stand', 2, false, 'en'), equipment: [], next_level_equipment: null, ...details };
  const question = showAdjustDifficulty(difficulty, exercise) ? adjustmentQuestion(difficulty, exercise) : undefined;
  const advice = bodyForCurrentConfiguration(difficulty, exercise);
  expect([advice, question].filter(Boolean)).toEqual([`TRANSLATION.EXERCISE_PAGE.${said}`]);
});
