import type { NavigatorScreenParams } from '@react-navigation/native';

import type { ActivityTypeEnum, ExerciseActivity, FunctionalTestActivity, TextLessonActivity } from '@/core/activities/activity';
import type { Screens } from '@/core/navigation/routes';
import type { SettingName } from '@/platform/settings';

import { assignedExercise } from '../server/data/exercises.ts';
import { functionalTestRecord, lessonRecord } from '../server/data/lessons.ts';

interface Visitor {
  /** A seeded patient, "today" unless named; null: nobody has signed in. */
  patient?: string | null;
  /** The build in which the screen exists, where that is not every one. */
  settings?: Partial<Record<SettingName, string>>;
}

/** How tests open a screen. */
export type Sample<N extends keyof Screens> = Visitor & (undefined extends Screens[N] ? { params?: Screens[N] } : { params: Screens[N] });

/** One sample for each screen, or several where it looks quite different. A screen without one does not compile. */
export type Samples<N extends keyof Screens> = { [K in N]: Sample<K> | Sample<K>[] };

type Step<Params> = Visitor & (undefined extends Params ? { params?: Params } : { params: Params });

/** A sample for each screen within a flow. */
export const steps = <Stack extends object>(screens: { [K in keyof Stack]: Step<Stack[K]> }) =>
  Object.entries<Step<unknown>>(screens).map(([screen, { params, ...visitor }]) => ({
    ...visitor,
    params: { screen, params } as NavigatorScreenParams<Stack>,
  }));

const open = { id: 7, completed_on: null, required: true, start_date: null };

export const exerciseActivity = (name = 'sit_to_stand', level = 2): ExerciseActivity => ({
  ...open,
  type: 'exercise',
  exercise: assignedExercise(name, level, false, 'sv'),
});

export const lessonActivity: TextLessonActivity = {
  ...open,
  type: 'text_lesson',
  text_lesson: { ...lessonRecord('why_movement_helps', 'sv', 'http://localhost:3000'), text_lesson_part_id: 1 },
};

export const functionalTestActivity: FunctionalTestActivity = {
  ...open,
  type: 'functional_test',
  functional_test: functionalTestRecord('sv'),
};

type PlainType = Exclude<ActivityTypeEnum, 'exercise' | 'text_lesson' | 'functional_test' | 'self_care_activation'>;
/** An activity that has nothing but its type. */
export const plainActivity = <T extends PlainType>(type: T) => ({ id: 8, completed_on: null, required: true, type });
