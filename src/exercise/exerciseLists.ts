export const ExercisePrimaryFunction = {
  BALANCE: 'balance',
  MOBILITY: 'mobility',
  STRENGTH: 'strength',
} as const;
export type ExercisePrimaryFunction = (typeof ExercisePrimaryFunction)[keyof typeof ExercisePrimaryFunction];

export const ExerciseTranslationInstructionsIconName = {
  REPETITIONS: 'REPETITIONS',
  TIMER: 'TIMER',
} as const;
export type ExerciseTranslationInstructionsIconName =
  (typeof ExerciseTranslationInstructionsIconName)[keyof typeof ExerciseTranslationInstructionsIconName];
