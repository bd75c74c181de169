import { Hono } from 'hono';
import { z } from 'zod';

import type { Account } from '../common/account.ts';
import { answer, type Env, readBody } from '../common/calls.ts';
import { addActivity, currentCourse, followCalendar, movePlan, startNextWeek } from '../common/plan.ts';
import type { World } from '../common/world.ts';

const featureFlags = ['GUIDED_CARE_ENABLED', 'TREATMENT_SWITCHING_ENABLED', 'CUSTOM_TREATMENT_FORCED'] as const;

/** Moves the signed-in patient's treatment along, for the developer tools of the app. */
export function testSupport(world: World) {
  const routes = new Hono<Env>();
  const newId = () => world.newId();

  routes.post('/qa/treatment/time_travel_within_current_week', async c => {
    const { days } = await readBody(c, z.object({ days: z.int().min(1).max(6) }));
    movePlan(c.var.patient, -days);
    followCalendar(c.var.patient, newId);
    return c.body(null, 204);
  });

  routes.post('/qa/patients/:id/change_feature_flag', async c => {
    const { feature_flag } = await readBody(c, z.object({ feature_flag: z.enum(featureFlags) }));
    const { user } = c.var.patient;
    const profile = user.patient_profile;
    profile.feature_flags = [...new Set([...profile.feature_flags, feature_flag])];
    if (feature_flag === 'CUSTOM_TREATMENT_FORCED') user.current_course_strategy = 'custom';
    return answer(c, { feature_flags: profile.feature_flags });
  });

  const changes: Record<string, (patient: Account) => void> = {
    'treatment/complete_week': patient => startNextWeek(patient, newId),
    'patients/:id/schedule_selfcare_activation': patient => addActivity(patient, newId, 'self_care_activation', { required: false }),
    'patients/:id/discharge_to_selfcare': patient => {
      Object.assign(patient.user.patient_profile, { in_self_care: true, messages_disabled: true });
      addActivity(patient, newId, 'update_payment_method');
    },
    'patients/:id/consume_all_care_events': patient => {
      patient.needsPremium = true;
    },
    'patients/:id/move_to_explore': patient => {
      const course = currentCourse(patient);
      if (course.location) patient.earlierJoints.unshift(course);
      patient.user.state = 'explore';
      patient.user.patient_profile.messages_disabled = true;
      patient.plan.items = [];
    },
    'patients/:id/create_medical_referral': patient => addActivity(patient, newId, 'book_medical_referral_meeting'),
  };
  for (const [path, change] of Object.entries(changes)) {
    routes.post(`/qa/${path}`, c => {
      change(c.var.patient);
      return c.body(null, 204);
    });
  }

  return routes;
}
