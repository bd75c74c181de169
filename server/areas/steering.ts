import { Hono } from 'hono';
import { z } from 'zod';

import { type Account, today } from '../common/account.ts';
import { answer, done, type Env, number, readBody } from '../common/calls.ts';
import { addDays, now } from '../common/dates.ts';
import { merge } from '../common/merge.ts';
import { pathFits } from '../common/paths.ts';
import type { ExemptionCard } from '../common/payments.ts';
import { activityRecord, addActivity, addExercise, followCalendar, movePlan, startNextWeek } from '../common/plan.ts';
import { invalid } from '../common/refusal.ts';
import type { Requests } from '../common/requests.ts';
import { settingsSchema } from '../common/settings.ts';
import type { Tokens } from '../common/tokens.ts';
import type { World } from '../common/world.ts';
import { newCoveragePlan } from './coverage.ts';
import { exercisesFor } from '../data/exercises.ts';
import { fillPlan } from '../data/patients.ts';
import { marketOf } from '../data/payers.ts';
import type { Insurance, User } from '../data/records.ts';

const ruleSchema = z.object({
  method: z.string().toUpperCase().optional(),
  path: z.string().startsWith('/'),
  times: z.int().min(0).default(1),
  status: z.int().min(200).max(599).optional(),
  answer: z.unknown().optional(),
  delay_ms: z.int().min(0).optional(),
  after: z.boolean().optional(),
  disconnect: z.boolean().optional(),
});
const list = z.enum(['activities', 'yesterdays_exercises', 'todays_exercises', 'health_questionnaires']);
const activitySchema = z.looseObject({
  type: z.string(),
  list: list.optional(),
  completed_on: z.string().nullish(),
  required: z.boolean().default(true),
});
const patientSchema = z.object({
  user: z.record(z.string(), z.unknown()).optional(),
  plan: z.record(z.string(), z.unknown()).nullish(),
  insurance: z.record(z.string(), z.unknown()).nullish(),
  clinics: z.array(z.object({ id: z.int(), name: z.string() })).optional(),
  doctor: z.record(z.string(), z.unknown()).nullish(),
  exemption_card: z.record(z.string(), z.unknown()).nullish(),
  needs_premium: z.boolean().optional(),
  drop_in: z
    .object({
      enabled: z.boolean().optional(),
      available: z.boolean().optional(),
      state: z.enum(['claimed', 'in_review', 'completed', 'canceled']).nullish(),
    })
    .optional(),
  week: z.object({ week_number: z.int().min(0), day: z.int().min(1) }).optional(),
});

const unknownInsurance: Insurance = {
  status: 'unknown',
  copay_consent: false,
  insurance_company_name: 'Alder Health',
  member_id: 'M1',
  secondary_payer: null,
};
const newExemptionCard = (patient: Account, id: number): ExemptionCard => ({
  id,
  created_at: now(),
  expiration_date: addDays(today(patient), 90),
  card_number: '123456',
  expired: false,
  image: { url: null },
  social_security: null,
});

/** What tests and developers ask of the server itself. */
export function steering(world: World, tokens: Tokens, requests: Requests) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();
  const patientOf = (c: Parameters<typeof number>[0]): Account => world.account(number(c, 'id'));

  routes.post('/dev/reset', c => {
    world.reset();
    requests.reset();
    return done(c);
  });

  routes.post('/dev/rules', async c => answer(c, { id: requests.addRule(await readBody(c, ruleSchema)) }));
  routes.delete('/dev/rules', c => {
    const id = c.req.query('id');
    requests.rules = id === undefined ? [] : requests.rules.filter(rule => rule.id !== Number(id));
    return done(c);
  });

  routes.get('/dev/requests', c => {
    const { method, path, patient, since } = c.req.query();
    return answer(
      c,
      requests.received.filter(
        entry =>
          (!method || entry.method === method.toUpperCase()) &&
          (!path || pathFits(path, entry.path)) &&
          (!patient || entry.patient === Number(patient)) &&
          (!since || entry.n > Number(since)),
      ),
    );
  });

  routes.patch('/dev/settings', async c => {
    const changed = settingsSchema.safeParse(merge(world.settings, await readBody(c, z.record(z.string(), z.unknown()))));
    if (!changed.success) throw invalid(z.prettifyError(changed.error));
    world.settings = changed.data;
    return answer(c, world.settings);
  });

  routes.get('/dev/patients', c =>
    answer(
      c,
      [...world.accounts.values()]
        .filter(({ roles }) => roles.includes('patient'))
        .map(({ id, about, user }) => ({
          id,
          email: user.email,
          market: marketOf(user),
          joint: user.patient_profile.health_journal?.most_painful_location.location ?? null,
          about,
        })),
    ),
  );

  routes.patch('/dev/patients/:id', async c => {
    const patient = patientOf(c);
    const { user, week, plan, insurance, clinics, doctor, exemption_card, needs_premium, drop_in } = await readBody(c, patientSchema);
    patient.user = merge<User>(patient.user, user);
    const { coverage, payments, dropIn } = patient;
    coverage.plan = merge(coverage.plan ?? (plan ? newCoveragePlan(patient, 5) : null), plan);
    coverage.insurance = merge(coverage.insurance ?? (insurance ? unknownInsurance : null), insurance);
    coverage.doctor = merge(coverage.doctor, doctor);
    if (clinics) coverage.clinics = clinics;
    payments.exemptionCard = merge(payments.exemptionCard ?? (exemption_card ? newExemptionCard(patient, newId()) : null), exemption_card);
    if (needs_premium !== undefined) patient.needsPremium = needs_premium;
    if (drop_in) {
      const { state, ...offer } = drop_in;
      Object.assign(dropIn, offer);
      if (state === null) dropIn.session = null;
      else if (state) dropIn.session = { id: newId(), created_at: now(), state, since: Date.now() };
    }
    if (week) fillPlan(patient, newId, week.week_number, week.day, []);
    return answer(c, patient.user);
  });

  routes.post('/dev/patients/:id/revoke_tokens', c => {
    tokens.revokeAll(patientOf(c));
    return done(c);
  });

  routes.post('/dev/patients/:id/complete_week', async c => {
    const patient = patientOf(c);
    const { weeks, days } = await readBody(c, z.object({ weeks: z.int().min(0).optional(), days: z.int().min(0).max(6).optional() }));
    for (let left = weeks ?? (days ? 0 : 1); left > 0; left -= 1) startNextWeek(patient, newId);
    if (days) {
      movePlan(patient, -days);
      followCalendar(patient, newId);
    }
    return done(c);
  });

  routes.post('/dev/patients/:id/activities', async c => {
    const patient = patientOf(c);
    const { type, list: wanted, completed_on = null, required, ...members } = await readBody(c, activitySchema);
    const dates = {
      todays_exercises: today(patient),
      yesterdays_exercises: addDays(today(patient), -1),
      activities: null,
      health_questionnaires: null,
    };
    const joint = patient.user.patient_profile.health_journal?.most_painful_location.location ?? 'knee';
    const item =
      type === 'exercise'
        ? addExercise(patient, newId, exercisesFor(joint)[0] ?? '', dates[wanted ?? 'todays_exercises'] ?? today(patient))
        : addActivity(patient, newId, type, wanted ? { list: wanted } : {});
    Object.assign(item, { completed_on, required, members });
    return answer(c, activityRecord(item, 'en', new URL(c.req.url).origin));
  });

  return routes;
}
