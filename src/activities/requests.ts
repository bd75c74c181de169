import { z } from 'zod';

import { exerciseDetailsSchema, textLessonDetailsSchema, type ExerciseActivity, type TextLessonActivity } from '@/core/activities/activity';
import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';
import type { Locale } from '@/localisation/locales';

const librarySchema = z.object({
  exercises: z.array(exerciseDetailsSchema.omit({ displayed_first_time: true, exercise_level_id: true, next_level_equipment: true })),
  text_lessons: z.array(textLessonDetailsSchema.omit({ text_lesson_part_id: true })),
});

/** What every entry of the library has in common: it can be done again, and nothing is noted down. */
const open = { completed_on: '', start_date: '', required: false, is_overridable: false };

/** All exercises and lessons that the plan has assigned so far. They have no ids, so their positions in the lists serve as such. */
export async function getLibraryActivities(api: Api, patientId: number, locale: Locale) {
  const { exercises, text_lessons } = await api(
    `${path`patients/${patientId}`}/activity_library?locale=${locale}`,
    { method: 'GET' },
    schemaResponseHandler(librarySchema),
  );
  return {
    exercises: exercises.map((exercise, id): ExerciseActivity => ({
      ...open,
      id,
      type: 'exercise',
      exercise: { ...exercise, displayed_first_time: false, exercise_level_id: 0, next_level_equipment: [] },
    })),
    lessons: text_lessons.map((lesson, id): TextLessonActivity => ({
      ...open,
      id,
      type: 'text_lesson',
      text_lesson: { ...lesson, text_lesson_part_id: 0 },
    })),
  };
}

const count = z.number().nullish();
const exerciseCounts = { total_exercises: count, completed_exercises: count };
const statisticsSchema = z.object({
  stats: z.object({
    last_week: z.object(exerciseCounts).nullable(),
    current_week: z.object({ ...exerciseCounts, total_lessons: count, completed_lessons: count }).nullable(),
  }),
});

export const getStatistics = (api: Api, patientId: number, when: 'lastWeek' | 'currentWeek' = 'lastWeek') =>
  api(`${path`patients/${patientId}`}/activities/stats?when=${when}`, { method: 'GET' }, schemaResponseHandler(statisticsSchema));
