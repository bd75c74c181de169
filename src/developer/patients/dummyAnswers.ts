import type { AppConfig } from '@/core/config/appConfig';
import { getAppHeightUnit, getAppWeightUnit } from '@/core/config/marketRules';
import type { HealthQuestionAnswers } from '@/core/health-questions/formatAnswers';

export const dummyJoints = ['hip', 'knee', 'lower_back', 'neck', 'shoulder', 'hand'] as const;
export type DummyJoint = (typeof dummyJoints)[number];

const hipOrKnee = {
  specific_joint_examined: true,
  specific_joint_oa_diagnosed: true,
  pain_under_pressure_or_movement: false,
  stiffness_present: true,
  stiffness_duration: 'more_than',
  works_standing_walking_rotating: true,
  sought_care_for_injured_specific_joint: false,
};

const specificAnswers: Record<DummyJoint, HealthQuestionAnswers> = {
  hip: hipOrKnee,
  knee: hipOrKnee,
  lower_back: {
    frequency_of_low_back_pain: 'daily',
    when_low_back_pain_occurs: ['standing', 'walking'],
    low_back_pain_caused_by_accident: 'yes_examined',
    low_back_loss_sensation: 'no',
    have_had_cancer: 'yes',
    low_back_radiating_pain: 9,
  },
  hand: {
    specific_joint_oa_diagnosed: true,
    hand_specific_finger_joints: ['right_little_mcp', 'left_index_pip', 'right_thumb_ip'],
    hand_knuckles_swollen: 'yes',
    hand_wrists_pain: 'no',
    hand_wrists_swollen: 'yes',
  },
  shoulder: {
    frequency_of_shoulder_pain: 'daily',
    when_shoulder_pain_occurs: ['after_activity', 'hand_behind_back'],
    shoulder_pain_caused_by_accident: 'no',
    chest_pain: 'no',
    have_had_cancer: 'yes',
    shoulder_radiating_pain: 7,
    shoulder_type_of_pain: ['sharp', 'throbbing'],
  },
  neck: {
    frequency_of_neck_pain: 'daily',
    when_neck_pain_occurs: ['at_night', 'moving'],
    neck_related_pain: ['headache', 'dizziness'],
    neck_pain_caused_by_accident: 'no',
    reduced_sensation: 'yes',
    reduced_strength: 'no',
    have_had_cancer: 'yes',
    neck_radiating_pain: 4,
    radiating_pain_distance: 'to_hand',
  },
};

/** A whole intake of somebody with pain in this joint, as the server takes it. */
export const dummyAnswers = (joint: DummyJoint, appConfig: AppConfig): HealthQuestionAnswers => ({
  ...specificAnswers[joint],
  most_painful_joint: joint === 'lower_back' || joint === 'neck' ? joint : `left_${joint}`,
  specific_joint_pain: 7,
  birthday: '1950-01-01',
  gender: 'female',
  height: appConfig.market === 'US' ? 52 : 152,
  height_unit: getAppHeightUnit(appConfig),
  weight: 123,
  weight_unit: getAppWeightUnit(appConfig),
});
