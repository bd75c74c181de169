import { Hono } from 'hono';
import { z } from 'zod';

import type { Account } from '../common/account.ts';
import { answer, done, type Env, readBody } from '../common/calls.ts';
import { now } from '../common/dates.ts';
import { intakeSchema, keepIntake } from '../common/intake.ts';
import { availableJoints } from '../common/joints.ts';
import { addActivity } from '../common/plan.ts';
import { conflict, invalid } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { marketOf, payersOf } from '../data/payers.ts';
import type { DropIn } from '../data/records.ts';
import { therapistId, therapistRecord } from '../data/therapists.ts';
import { phoneNumber } from './userRecord.ts';

const onboarding = z.object({
  omit_therapist_assignment: z.literal(true),
  country_code: z.enum(['SE', 'FR', 'US', 'GB']),
  language_code: z.enum(['sv', 'en', 'fr', 'es']),
  gdpr_consent: z.literal(true).optional(),
  email: z.email().optional(),
  first_name: z.string().optional(),
  last_name: z.string().optional(),
  preferred_name: z.string().optional(),
  phone_number: phoneNumber.optional(),
  zip_code: z.string().optional(),
  npo_consent: z.literal(true).optional(),
  physiotherapist_invitation_confirmation: z.literal(true).optional(),
  payer_id: z.int().optional(),
  nhs_number: z
    .string()
    .regex(/^\d{10}$/)
    .optional(),
  clinician_info: z.string().optional(),
  onboarding_device_type: z.string().optional(),
  adjust_device_id: z.string().optional(),
  adjust_adid: z.string().optional(),
  adjust_advertising_id: z.string().optional(),
  free_text_medical_information: z.string().optional(),
  primary_insurance_id: z.int().optional(),
  ...intakeSchema.shape,
});

/** The states for which the app has its own forms, by the beginning of the zip code. */
const statesByZip: Record<string, string> = { '22': 'VA', '23': 'VA', '70': 'LA', '71': 'LA', '90': 'CA', '94': 'CA', '10': 'NY' };

function keepSignUp({ user }: Account, body: z.infer<typeof onboarding>) {
  const { email, first_name, last_name, preferred_name, phone_number, zip_code, gdpr_consent, language_code } = body;
  const given = { email, first_name, last_name, preferred_name };
  for (const [key, value] of Object.entries(given)) if (value !== undefined) Object.assign(user, { [key]: value });
  user.language_code = language_code;
  const profile = user.patient_profile;
  if (phone_number !== undefined) profile.phone_number = phone_number;
  if (gdpr_consent) profile.gdpr_consent = true;
  if (zip_code === undefined) return;
  profile.zip_code = zip_code;
  const code = profile.country === 'USA' && statesByZip[zip_code.slice(0, 2)];
  if (code) profile.us_state = { code };
}

const steps = ['claimed', 'in_review', 'completed'] as const;

/** A drop-in session moves on by itself, except a cancelled one. */
function dropInSession(dropIn: DropIn, stepMs: number) {
  const { session } = dropIn;
  if (!session || session.state === 'canceled') return session;
  const moved = Math.floor((Date.now() - session.since) / Math.max(1, stepMs));
  if (moved === 0) return session;
  const state = steps[steps.indexOf(session.state) + moved];
  dropIn.session = state ? { ...session, state, since: session.since + moved * stepMs } : null;
  return dropIn.session;
}

export function onboardingCalls(world: World) {
  const routes = new Hono<Env>();

  routes.put('/web/patient_onboarding', async c => {
    const { patient } = c.var;
    const body = await readBody(c, onboarding);
    const payer = payersOf(marketOf(patient.user)).find(one => one.id === body.payer_id);
    if (body.payer_id !== undefined && !payer) throw invalid('payer_id is unknown');
    const holder = body.email === undefined ? undefined : world.byEmail(body.email);
    if (holder && holder !== patient) throw conflict('there is already an account with this e-mail address');
    keepSignUp(patient, body);
    if (payer) patient.user.payer = payer;
    keepIntake(patient, body);
    return done(c);
  });

  routes.post('/web/patient_onboarding/complete', async c => {
    const { patient } = c.var;
    await readBody(c, z.object({ first_day_activities_variant: z.literal('warm_start') }));
    if (patient.user.state !== 'in_first_health_form') return done(c);
    patient.user.state = 'in_introduction';
    const types = ['introduction', 'meet_your_pt', 'functional_test', ...(patient.needsExamination ? ['physical_examination'] : [])];
    for (const type of types) addActivity(patient, () => world.newId(), type);
    patient.user.patient_profile.physical_examination_pending = patient.needsExamination;
    return done(c);
  });

  routes.post('/web/patient_onboarding/suggest_kickoff_appointment', async c => {
    await readBody(c, z.object({ suggested_kickoff_message: z.string().nullable() }));
    return done(c);
  });

  routes.get('/web/payers', c => answer(c, payersOf(marketOf(c.var.patient.user))));

  routes.put('/web/patients/:id/assign_therapist', async c => {
    const { patient } = c.var;
    const withCall = (await c.req.text()) ? (await readBody(c, z.object({ drop_in_call: z.boolean().optional() }))).drop_in_call : false;
    patient.user.patient_profile.therapist_id = therapistId;
    if (withCall) patient.dropIn.session ??= { id: world.newId(), created_at: now(), state: 'claimed', since: Date.now() };
    return answer(c, { therapist_id: therapistId });
  });

  routes.get('/web/patients/:id/therapists', c => {
    const { user } = c.var.patient;
    return answer(c, user.patient_profile.therapist_id ? [therapistRecord(user.language_code)] : []);
  });

  routes.get('/web/patients/:id/available_painful_joints', c =>
    answer(c, availableJoints(c.var.patient.user, c.req.query('additional_joints') === 'true')),
  );

  routes.get('/web/patients/:id/drop_in_call_status_push', c => {
    const { patient } = c.var;
    const offered = marketOf(patient.user) === 'SE';
    const session = dropInSession(patient.dropIn, world.settings.drop_in_step_ms);
    return answer(c, {
      drop_in_call_feature_enabled: offered && patient.dropIn.enabled,
      drop_in_call_available: offered && patient.dropIn.available,
      session: session && {
        id: session.id,
        patient_id: patient.id,
        created_at: session.created_at,
        state: session.state,
      },
    });
  });

  return routes;
}
