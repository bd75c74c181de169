import { Hono } from 'hono';
import { z } from 'zod';

import { answer, type Env, readBody } from '../common/calls.ts';
import { now } from '../common/dates.ts';
import { followCalendar } from '../common/plan.ts';
import type { World } from '../common/world.ts';

export const phoneNumber = z.string().regex(/^\+?\d{1,15}$/);
const changes = z.object({
  first_name: z.string().optional(),
  last_name: z.string().optional(),
  preferred_name: z.string().optional(),
  unsubscribed: z.boolean().optional(),
  patient_profile: z
    .object({
      phone_number: phoneNumber.optional(),
      birthday: z.iso.date().optional(),
      daily_reminder_time: z
        .string()
        .regex(/^([01]\d|2[0-3]):[0-5]\d$/)
        .optional(),
      daily_reminder_enabled: z.boolean().optional(),
      groups_push_enabled: z.boolean().optional(),
      groups_card_dismissed: z.boolean().optional(),
      groups_tac_accepted_at: z.iso.datetime({ offset: true, precision: 0 }).optional(),
      pt_on_demand_enabled: z.boolean().optional(),
      research_consent_state: z.enum(['yes', 'maybe_later']).optional(),
      boa_consent: z.boolean().optional(),
    })
    .optional(),
});

export function userRecord(world: World) {
  const routes = new Hono<Env>();

  routes.get('/api/me', c => {
    followCalendar(c.var.patient, () => world.newId());
    return answer(c, { data: c.var.patient.user });
  });

  routes.put('/web/patients/:id{\\d+}', async c => {
    const { patient_profile = {}, ...top } = await readBody(c, changes);
    const { groups_card_dismissed, ...profile } = patient_profile;
    const { user } = c.var.patient;
    Object.assign(user, top);
    Object.assign(user.patient_profile, profile);
    if (groups_card_dismissed !== undefined) user.groups.card_dismissed = groups_card_dismissed;
    if (profile.research_consent_state) user.patient_profile.research_consent_answered_at = now();
    return answer(c, user);
  });

  return routes;
}
