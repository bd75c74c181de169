import { Hono } from 'hono';

import { answer, type Env, number } from '../common/calls.ts';
import type { World } from '../common/world.ts';

export function appointments(world: World) {
  const routes = new Hono<Env>();
  const isOver = ({ end_time }: { end_time: string }) => Date.parse(end_time) < Date.now();

  routes.get('/web/patients/:id/appointments/current', c =>
    answer(
      c,
      c.var.patient.appointments.filter(one => !isOver(one)).sort((one, other) => one.start_time.localeCompare(other.start_time)),
    ),
  );
  routes.get('/api/patients/:id/appointments/past', c =>
    answer(
      c,
      c.var.patient.appointments.filter(isOver).sort((one, other) => other.start_time.localeCompare(one.start_time)),
    ),
  );
  routes.get('/api/patients/:id/appointments/:appointmentId{\\d+}', c =>
    answer(
      c,
      world.owned(c.var.patient, account => account.appointments.find(one => one.id === number(c, 'appointmentId'))),
    ),
  );

  return routes;
}
