import { Hono } from 'hono';
import { z } from 'zod';

import { answer, type Call, done, type Env, number, readBody } from '../common/calls.ts';
import { dateOf, daysBetween } from '../common/dates.ts';
import { activityRecord, complete, currentActivities, followCalendar, movePlan, rateExercise, weekCount } from '../common/plan.ts';
import { invalid, notFound } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { exerciseRecord } from '../data/exercises.ts';
import { lessonRecord } from '../data/lessons.ts';
import type { Language } from '../data/records.ts';

const languages: Language[] = ['sv', 'en', 'fr', 'es'];
const languageOf = (c: Call) => languages.find(language => c.req.query('locale')?.startsWith(language)) ?? 'en';
const originOf = (c: Call) => new URL(c.req.url).origin;

/** The types of activities that each call can complete. The others are completed by doing what they ask for. */
const collections = {
  exercises: ['exercise'],
  text_lessons: ['text_lesson'],
  attestation_forms: ['attestation_form'],
  activities: ['functional_test', 'introduction', 'meet_your_pt', 'physical_examination', 'subscription', 'npo_consent'],
};

const feedback = z.object({
  comment: z.string(),
  exercise: z.object({ difficulty: z.enum(['easy', 'medium', 'hard']), level: z.int() }),
});
const attestation = z.object({
  in_professional_oa_care: z.boolean(),
  care_limit_referral_consent: z.boolean().optional(),
  forward_medical_data_consent: z.boolean().optional(),
  provider_first_name: z.string().optional(),
  provider_last_name: z.string().optional(),
  provider_phone: z.string().optional(),
});
const repetitions = z.object({ functionality: z.object({ repetitions: z.int().min(0).max(35) }) });

export function activities(world: World) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();

  /** The patient's own activity, if it belongs to this collection. */
  function asked(c: Call, types: string[]) {
    const id = number(c, 'activityId');
    const item = world.owned(c.var.patient, account => account.plan.items.find(other => other.id === id));
    if (!types.includes(item.type)) throw notFound('no such activity in this collection');
    return item;
  }

  routes.get('/web/patients/:id/activities/current', c => {
    const { patient } = c.var;
    const said = c.req.query('now');
    if (said !== undefined) {
      const date = said.slice(0, 10);
      if (!z.iso.date().safeParse(date).success) throw invalid('now is no local time');
      // The plan was made for the server's calendar. The patient's own may be another one, so the plan moves there once.
      if (patient.today === null) movePlan(patient, daysBetween(patient.madeOn, date));
      patient.today = { date, toldOn: dateOf(new Date()) };
    }
    followCalendar(patient, newId);
    return answer(c, currentActivities(patient, languageOf(c), originOf(c)));
  });

  routes.get('/web/patients/:id/activities/stats', c => {
    const { patient } = c.var;
    return answer(c, { stats: { last_week: patient.plan.lastWeek, current_week: weekCount(patient) } });
  });

  routes.get('/web/patients/:id/activities/:activityId{\\d+}', c => {
    const item = asked(c, ['payment_details']);
    const patient_fee = { cents: 25_000, currency: 'sek' };
    return answer(c, { ...activityRecord(item, 'en', ''), activity_name: item.type, payment_details: { patient_fee } });
  });

  routes.put('/web/patients/:id/exercises/:activityId{\\d+}', async c => {
    const item = asked(c, collections.exercises);
    const { comment, exercise } = await readBody(c, feedback);
    if (complete(c.var.patient, item)) {
      rateExercise(c.var.patient, item, exercise.difficulty);
      if (comment) c.var.patient.comments.push({ activityId: item.id, text: comment });
    }
    return done(c);
  });

  routes.put('/web/patients/:id/text_lessons/:activityId{\\d+}', c => {
    complete(c.var.patient, asked(c, collections.text_lessons));
    return done(c);
  });

  routes.put('/web/patients/:id/attestation_forms/:activityId{\\d+}', async c => {
    const item = asked(c, collections.attestation_forms);
    await readBody(c, attestation);
    complete(c.var.patient, item);
    return done(c);
  });

  routes.put('/web/patients/:id/activities/:activityId{\\d+}', async c => {
    const { patient } = c.var;
    const item = asked(c, collections.activities);
    const value = item.type === 'functional_test' ? (await readBody(c, repetitions)).functionality.repetitions : null;
    if (!complete(patient, item)) return done(c);
    if (value !== null) patient.plan.functionality.unshift({ value, week_number: patient.plan.week.week_number });
    if (item.type === 'physical_examination') patient.user.patient_profile.physical_examination_pending = false;
    return done(c);
  });

  routes.get('/web/patients/:id/protocol_weeks/current', c => {
    followCalendar(c.var.patient, newId);
    return answer(c, c.var.patient.plan.week);
  });

  routes.get('/web/patients/:id/activity_library', c => {
    const { library } = c.var.patient.plan;
    const language = languageOf(c);
    return answer(c, {
      exercises: Object.entries(library.exercises).map(([key, level]) => exerciseRecord(key, level, language)),
      text_lessons: library.lessons.map(key => lessonRecord(key, language, originOf(c))),
    });
  });

  return routes;
}
