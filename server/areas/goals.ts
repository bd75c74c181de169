import { Hono } from 'hono';
import { z } from 'zod';

import { answer, type Call, done, type Env, number, readBody } from '../common/calls.ts';
import type { World } from '../common/world.ts';

/** Targets come as texts and are kept as numbers. */
const target = (highest: number) =>
  z
    .string()
    .regex(/^\d*$/)
    .transform(text => (text === '' ? null : Number(text)))
    .refine(value => value === null || value <= highest)
    .nullable();
const goalSchema = z.object({ free_text: z.string().nullable(), functionality: target(35), pain: target(10) });

export function goals(world: World) {
  const routes = new Hono<Env>();
  const asked = (c: Call) => world.owned(c.var.patient, account => account.goals.find(goal => goal.id === number(c, 'goalId')));

  routes.get('/web/patients/:id/goals', c => answer(c, c.var.patient.goals));

  routes.post('/web/patients/:id/goals', async c => {
    const { patient } = c.var;
    const goal = await readBody(c, goalSchema);
    const { pain, functionality } = patient.plan;
    const baselines = { baseline_pain: pain.at(-1)?.value ?? null, baseline_functionality: functionality.at(-1)?.value ?? null };
    patient.goals.unshift({ id: world.newId(), patient_id: patient.id, ...goal, ...baselines });
    return done(c);
  });

  routes.put('/web/patients/:id/goals/:goalId{\\d+}', async c => {
    const goal = asked(c);
    Object.assign(goal, await readBody(c, goalSchema));
    return done(c);
  });

  routes.delete('/web/patients/:id/goals/:goalId{\\d+}', c => {
    const goal = asked(c);
    c.var.patient.goals = c.var.patient.goals.filter(other => other !== goal);
    return done(c);
  });

  return routes;
}
