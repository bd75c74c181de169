import { z } from 'zod';

const text = z.string();
const textOrNull = z.string().nullable();

export const exerciseDetailsSchema = z.object({
  premium: z.boolean().optional(),
  exercise_level_id: z.number(),
  name: text,
  level: z.number(),
  /** Null: the current level is the highest. */
  max_level: z.number().nullable(),
  next_level_equipment: z.array(textOrNull).nullable(),
  equipment: z.array(textOrNull),
  displayed_first_time: z.boolean(),
  primary_function: text,
  title: text,
  about: text,
  /** How often, or for how many seconds when the exercise is timed. */
  repetitions: text,
  duration_unit: text,
  variation_title: textOrNull,
  tip_title: textOrNull,
  tip_description: textOrNull,
  image_url: text,
  video_file_url: text,
  caption_file_url: textOrNull.optional(),
  video_thumbnail_file_url: text,
  instructions_icon_name: text,
  instructions_text1: textOrNull,
  instructions_text2: textOrNull,
  instructions_text3: textOrNull,
});

const contentBlockSchema = z.object({ type: text, content: text });

const lessonQuestionSchema = z.object({
  title: text,
  tip_description: textOrNull,
  answers: z.array(z.object({ text, correct: z.boolean() })),
});

export const textLessonDetailsSchema = z.object({
  text_lesson_part_id: z.number(),
  name: text,
  part: z.number(),
  total_parts: z.number(),
  title: text,
  image_url: text,
  content: z.array(contentBlockSchema),
  questions: z.array(lessonQuestionSchema),
});

const functionalTestDetailsSchema = z.object({
  image_url: text,
  video_file_url: text,
  video_thumbnail_file_url: text,
  title: text,
  tip_description: text,
  tip_title: text,
  content: z.array(contentBlockSchema).optional(),
  name: text.optional(),
});

const common = {
  id: z.number(),
  /** Null, or empty, while the activity is open. */
  completed_on: textOrNull,
  required: z.boolean(),
  blocking: z.boolean().optional(),
  /** A primer: its card has a heading of its own. */
  is_overridable: z.boolean().optional(),
};

const exercise = z.object({ ...common, type: z.literal('exercise'), start_date: textOrNull, exercise: exerciseDetailsSchema });
const textLesson = z.object({ ...common, type: z.literal('text_lesson'), start_date: textOrNull, text_lesson: textLessonDetailsSchema });
const functionalTest = z.object({
  ...common,
  type: z.literal('functional_test'),
  start_date: textOrNull,
  functional_test: functionalTestDetailsSchema,
});
const selfCareActivation = z.object({ ...common, type: z.literal('self_care_activation'), grace_period_expired: z.boolean() });
const plainTypes = [
  'subscription',
  'update_payment_method',
  'attestation_form',
  'weekly_health_report',
  'physical_examination',
  'book_medical_referral_meeting',
  'introduction',
  'meet_your_pt',
  'npo_consent',
  'payment_details',
] as const;
const plainActivity = z.object({ ...common, type: z.enum(plainTypes) });
const healthQuestionnaire = z.object({ ...common, type: z.enum(['w1_health_report', 'followup_health_report']) });

/** What each of the server's lists may hold; anything else in it is dropped. */
export const listSchemas = {
  activities: z.union([textLesson, functionalTest, selfCareActivation, plainActivity]),
  yesterdays_exercises: exercise,
  todays_exercises: exercise,
  health_questionnaires: healthQuestionnaire,
};

/** The least that any item must have, whatever its type. */
export const commonActivitySchema = z.object({ ...common, type: text });

export type ExerciseActivity = z.infer<typeof exercise>;
export type TextLessonActivity = z.infer<typeof textLesson>;
export type FunctionalTestActivity = z.infer<typeof functionalTest>;
export type PlanActivity = z.infer<typeof listSchemas.activities>;
export type HealthQuestionnaireActivity = z.infer<typeof healthQuestionnaire>;
/** One thing that the plan asks of the patient. */
export type Activity = PlanActivity | ExerciseActivity | HealthQuestionnaireActivity;
export type ActivityTypeEnum = Activity['type'];

export type ExerciseDetails = ExerciseActivity['exercise'];
export type TextLessonDetails = TextLessonActivity['text_lesson'];
export type LessonQuestion = z.infer<typeof lessonQuestionSchema>;
export type FunctionalTestDetails = FunctionalTestActivity['functional_test'];

export interface CurrentActivities {
  activities: PlanActivity[];
  yesterdays_exercises: ExerciseActivity[];
  todays_exercises: ExerciseActivity[];
  health_questionnaires: HealthQuestionnaireActivity[];
}
