import { z } from 'zod';

import type { Account } from './account.ts';
import { dateOf } from './dates.ts';
import { journal, parseJoint } from '../data/journal.ts';

const fingers = [
  'thumb_ip',
  'thumb_mcp',
  'thumb_cmc',
  ...['index', 'middle', 'ring', 'little'].flatMap(name => ['dip', 'pip', 'mcp'].map(joint => `${name}_${joint}`)),
];
export const fingerJoint = z.enum(['left', 'right'].flatMap(side => fingers.map(finger => `${side}_${finger}`)));
const yesNo = z.enum(['yes', 'no']);
const scale = z.number().min(0).max(10);
const frequency = z.enum(['always', 'hourly', 'daily', 'weekly', 'monthly']);
const accident = z.enum(['yes_examined', 'yes_not_examined', 'no']);
const painfulJoint = z.string().refine(text => parseJoint(text) !== null, 'no painful joint');

/** The answers to the first health questions; which of them come depends on joint and market. */
export const intakeSchema = z
  .object({
    most_painful_joint: painfulJoint,
    gender: z.enum(['male', 'female']),
    height: z.number().positive(),
    height_unit: z.enum(['cm', 'in']),
    weight: z.number().positive(),
    weight_unit: z.enum(['kg', 'lb']),
    birthday: z.string().refine(text => !Number.isNaN(Date.parse(text)), 'no date'),
    specific_joint_oa_diagnosed: z.boolean(),
    specific_joint_examined: z.boolean(),
    specific_joint_pain: scale,
    radiating_pain: scale,
    pain_under_pressure_or_movement: z.boolean(),
    stiffness_present: z.boolean(),
    stiffness_duration: z.enum(['less_than', 'more_than']),
    works_standing_walking_rotating: z.boolean(),
    sought_care_for_injured_specific_joint: z.boolean(),
    hand_specific_finger_joints: z.array(fingerJoint),
    hand_knuckles_swollen: yesNo,
    hand_wrists_pain: yesNo,
    hand_wrists_swollen: yesNo,
    frequency_of_shoulder_pain: frequency,
    shoulder_pain_caused_by_accident: accident,
    when_shoulder_pain_occurs: z.array(
      z.enum(['resting', 'during_activity', 'after_activity', 'using_arms_high', 'using_arms_low', 'hand_behind_back', 'hand_behind_neck']),
    ),
    shoulder_radiating_pain: scale,
    shoulder_type_of_pain: z.array(z.enum(['sharp', 'burning_or_stabbing', 'aching', 'throbbing'])),
    frequency_of_neck_pain: frequency,
    when_neck_pain_occurs: z.array(z.enum(['moving', 'walking', 'still', 'lying', 'at_night'])),
    neck_related_pain: z.array(z.enum(['headache', 'dizziness', 'concentration_difficulties', 'sleep_disorder', 'no_related_pain'])),
    neck_pain_caused_by_accident: accident,
    neck_radiating_pain: scale,
    radiating_pain_distance: z.enum(['to_shoulder', 'out_in_the_arm', 'to_hand']),
    frequency_of_low_back_pain: frequency,
    when_low_back_pain_occurs: z.array(z.enum(['lying', 'sitting', 'standing', 'walking', 'lifting'])),
    low_back_pain_caused_by_accident: accident,
    low_back_loss_sensation: yesNo,
    low_back_radiating_pain: scale,
    low_back_three_weeks_pain: z.boolean(),
    pain_duration: z.enum(['less_than_1_month', '1_to_3_months', '3_to_6_months', 'more_than_6_months']),
    pain_frequency: z.enum([...frequency.options, 'never']),
    pain_caused_by_accident: accident,
    night_pain: yesNo,
    chest_pain: yesNo,
    reduced_sensation: yesNo,
    reduced_sensation_abdomen: yesNo,
    reduced_strength: yesNo,
    have_had_cancer: yesNo,
    unexplained_weight_loss: yesNo,
  })
  .partial();
export type Intake = z.infer<typeof intakeSchema>;

/** Copies joint, body and birthday into the patient's record, and the pain into the report of week 0. */
export function keepIntake(account: Account, intake: Intake) {
  const profile = account.user.patient_profile;
  const joint = intake.most_painful_joint ? parseJoint(intake.most_painful_joint) : null;
  const {
    gender = profile.health_journal?.gender,
    height = profile.health_journal?.height,
    weight = profile.health_journal?.weight,
  } = intake;
  if (joint && gender && height && weight) profile.health_journal = journal(joint.location, joint.side, { gender, height, weight });
  // "September 4, 1961" is read in the server's own time zone, "1961-09-04" as it stands.
  if (intake.birthday)
    profile.birthday = /^\d{4}-/.test(intake.birthday) ? intake.birthday.slice(0, 10) : dateOf(new Date(intake.birthday));
  if (intake.specific_joint_examined !== undefined) account.needsExamination = !intake.specific_joint_examined;
  if (intake.specific_joint_pain !== undefined) {
    account.plan.pain = [
      ...account.plan.pain.filter(report => report.week_number !== 0),
      { value: intake.specific_joint_pain, week_number: 0 },
    ];
  }
}
