import { Hono } from 'hono';
import { z } from 'zod';

import { answer, type Call, done, type Env, number, readBody } from '../common/calls.ts';
import { fingerJoint } from '../common/intake.ts';
import { complete } from '../common/plan.ts';
import { notFound } from '../common/refusal.ts';
import type { World } from '../common/world.ts';

const yesNo = z.enum(['true', 'false']);
const ten = z.int().min(0).max(10);
const hours = z.int().min(0).max(99);
/** Choices come as numbers written as texts. */
const choice = (highest: number, lowest = 0) => z.enum(Array.from({ length: highest - lowest + 1 }, (_, index) => String(lowest + index)));
const all = <T extends z.ZodType>(names: string, type: T) =>
  z.looseObject(Object.fromEntries(names.split(' ').map(name => [name, type.optional()])));
const location = z.looseObject({
  location: z.enum(['neck', 'upper_back', 'lower_back', 'jaw', 'shoulder', 'elbow', 'hand', 'hip', 'knee', 'foot']),
  lateral_location: z.enum(['left', 'right']).optional(),
});

const bothReports = {
  exercise_choice: choice(5),
  physical_activity_choice: choice(6),
  specific_joint_pain: ten,
  sleep_rate: ten,
  medication_use: yesNo,
  medication_use_types: z.array(choice(4)),
  medication_use_frequency: choice(2),
  work_situation: choice(5),
  patient_acceptable_symptom_state: yesNo,
  free_text_medical_information: z.string(),
  eq5d: all('mobility self_care usual_activities pain_discomfort anxiety_depression', choice(4)).extend({
    overall_health_vas: z.int().min(0).max(100).optional(),
  }),
  wpai: all('oa_regular_activities_effect oa_productivity_effect', ten).extend({
    employed: choice(1).optional(),
    missed_working_hours_due_to_oa: hours.optional(),
    missed_working_hours_due_to_other_reasons: hours.optional(),
    hours_actually_worked: hours.optional(),
  }),
  injection_received: yesNo,
  injection_received_types: z.array(choice(3)),
  injection_received_types_information: z.string(),
  afraid_to_get_hurt_by_movement: yesNo,
  difficulty_walking: yesNo,
  hoos: all(
    'hip_pain_duration walk_flat_surface going_stairs sitting_lying rising_sitting standing in_out_car walk_uneven_surface hip_aware modified_lifestyle hip_confidence hip_difficulty',
    choice(4),
  ),
  koos: all(
    'knee_pain_duration walk_flat_surface going_stairs sitting_lying rising_sitting standing in_out_car twisting_injured_knee knee_aware modified_lifestyle knee_confidence knee_difficulty',
    choice(4),
  ),
  low_back_pain_rest: yesNo,
  low_back_radiating_pain: ten,
  rmdq: all(
    'stay_at_home change_position_frequently walk_more_slowly no_house_work handrail_upstairs lie_resting hold_chair help_do_things dressed_slowly stand_short_periods no_bend_kneel hard_get_out_of_chair painful_back turn_bed bad_appetite putting_on_socks walk_short_distance sleep_less help_dressed sit_down_much avoid_heavy_jobs bad_tempered slow_upstairs stay_in_bed rmdq_none',
    yesNo,
  ),
  neck_pain_rest: yesNo,
  neck_radiating_pain: ten,
  npq: all('intensity sleeping numbness duration carrying reading working social improvement', choice(4)).extend({
    driving: choice(5).optional(),
  }),
  shoulder_pain_rest: yesNo,
  shoulder_radiating_pain: ten,
  spadi: all(
    'worst_pain lying reaching_high touching_neck pushing_arm washing_hair washing_back putting_on_shirt putting_on_shirt_buttons putting_on_pants high_shelf carry_heavy back_pocket',
    ten,
  ),
  hand_function: ten,
  hand_stiffness: ten,
  hand_feeling_last_week: ten,
  fihoa: all(
    'turn_key cut_meat use_scissors lift_bottle clench_fist tie_knot use_screwdriver fasten_buttons write accept_handshake',
    choice(3),
  ),
};

const firstReport = z.looseObject({
  ...bothReports,
  symptom_duration_v2: choice(3),
  pain_in_other_joints: yesNo,
  other_pain_locations: z.array(location),
  educational_level_v2: choice(7),
  motivation_readiness: ten,
  arthroscopy_performed_on_specific_joint_v2: z.enum(['yes', 'no', 'dont_know']),
  joint_replacement_considering_v2: choice(3),
  wants_operation_v2: choice(3),
  hand_dominant: z.enum(['left', 'right', 'both']),
  other_health_problems: all(
    'lung_disease diabetes cardiovascular_disease rheumatoid_arthritis balance_troubles causing_walking_difficulties psoriasis',
    yesNo,
  ),
});
const followUp = z.looseObject({
  ...bothReports,
  pain_locations: z.array(location),
  considers_treatment_failed: yesNo,
  unwanted_side_effects: yesNo,
  type_of_unwanted_side_effects: z.array(choice(2)),
  unwanted_side_effects_information: z.string(),
  exercise_motivation: ten,
  therapist_appreciation: choice(5, 1),
  recommend_others: ten,
  joint_replacement_considering_v2: choice(4),
  wants_operation_v2: choice(4),
  weight: z.int(),
  hand_specific_finger_joints: z.array(fingerJoint),
});
const weekly = z.looseObject({ general_comment: z.string(), specific_joint_pain: ten });

/** Kilograms, or pounds in the US. */
const weights = { metric: [30, 300], us: [67, 660] } as const;

export function healthReports(world: World) {
  const routes = new Hono<Env>();

  async function report(c: Call, type: string, schema: z.ZodType<{ specific_joint_pain?: unknown; general_comment?: unknown }>) {
    const { patient } = c.var;
    const item = world.owned(patient, account => account.plan.items.find(other => other.id === number(c, 'activityId')));
    if (item.type !== type) throw notFound('no such report');
    const { specific_joint_pain: pain, general_comment: comment } = await readBody(c, schema);
    const { plan } = patient;
    if (typeof pain === 'number') {
      const earlier = plan.pain.find(other => other.activity === item.id);
      if (earlier) earlier.value = pain;
      else plan.pain.unshift({ value: pain, week_number: plan.week.week_number, activity: item.id });
    }
    if (typeof comment === 'string' && comment) {
      patient.comments = [...patient.comments.filter(other => other.activityId !== item.id), { activityId: item.id, text: comment }];
    }
    complete(patient, item);
    return done(c);
  }

  routes.put('/web/patients/:id/weekly_health_reports/:activityId{\\d+}', c => report(c, 'weekly_health_report', weekly));
  routes.put('/web/patients/:id/w1_health_reports/:activityId{\\d+}', c => report(c, 'w1_health_report', firstReport.partial()));
  routes.put('/web/patients/:id/followup_health_reports/:activityId{\\d+}', c => {
    const [lowest, highest] = c.var.patient.user.patient_profile.country === 'USA' ? weights.us : weights.metric;
    return report(c, 'followup_health_report', followUp.extend({ weight: z.int().min(lowest).max(highest) }).partial());
  });

  routes.get('/web/patients/:id/pain_tracking/current', c =>
    answer(c, { reports: c.var.patient.plan.pain.map(({ value, week_number }) => ({ value, week_number })) }),
  );
  routes.get('/web/patients/:id/physical_function_reports/current', c => answer(c, { reports: c.var.patient.plan.functionality }));

  return routes;
}
