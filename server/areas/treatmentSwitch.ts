import { Hono } from 'hono';

import type { Account } from '../common/account.ts';
import { today } from '../common/account.ts';
import { answer, done, type Env, readBody } from '../common/calls.ts';
import { type Intake, intakeSchema, keepIntake } from '../common/intake.ts';
import { availableJoints } from '../common/joints.ts';
import { currentSubscription } from '../common/payments.ts';
import { currentCourse, emptyPlan, startNextWeek } from '../common/plan.ts';
import { conflict } from '../common/refusal.ts';
import type { World } from '../common/world.ts';

/** Week 1 of a new plan begins; the old joint stays in the list of earlier ones, its exercises in the library. */
function switchTreatment(account: Account, intake: Intake, newId: () => number) {
  const old = currentCourse(account);
  if (old.location) account.earlierJoints.unshift(old);
  if (account.user.state === 'explore') account.user.patient_profile.messages_disabled = false;
  account.user.state = 'in_treatment';
  account.plan = { ...emptyPlan(newId, 0, today(account)), library: account.plan.library };
  keepIntake(account, intake);
  startNextWeek(account, newId);
}

export function treatmentSwitch(world: World) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();

  routes.get('/web/patients/:id/treatment_switching/available_joints', c => {
    const { patient } = c.var;
    const everything = patient.user.state === 'explore' || patient.user.patient_profile.feature_flags.includes('CUSTOM_TREATMENT_FORCED');
    return answer(c, {
      available: availableJoints(patient.user, everything),
      current: currentCourse(patient),
      previous: patient.earlierJoints,
    });
  });

  routes.get('/web/patients/:id/premium_status', c => {
    const { patient } = c.var;
    return answer(c, { needs_premium: patient.needsPremium && currentSubscription(patient)?.status !== 'active' });
  });

  routes.post('/web/patients/:id/switch_treatment_programs', async c => {
    switchTreatment(c.var.patient, await readBody(c, intakeSchema), newId);
    return done(c);
  });
  routes.post('/web/patients/:id/treatment_switching/initial_health_report', async c => {
    c.var.patient.waitingIntake = await readBody(c, intakeSchema);
    return done(c);
  });
  routes.post('/web/patients/:id/treatment_switching/switch_treatment_programs', c => {
    const { patient } = c.var;
    if (!patient.waitingIntake) throw conflict('no answers are waiting');
    switchTreatment(patient, patient.waitingIntake, newId);
    patient.waitingIntake = null;
    return done(c);
  });

  return routes;
}
