import type { FormSelections } from '../kit/questionForm';
import type { Report } from '../sections/report';

/** A group in which all items have the same answer. */
const all = <T>(names: string, answer: T) => Object.fromEntries(names.split(' ').map(name => [name, answer]));

const medicines = { medication_use: 'true', medication_use_types: ['0', '1'], medication_use_frequency: '1' };
const injections = (...types: string[]) => ({
  injection_received: 'true',
  injection_received_types: types,
  injection_received_types_information: 'Sample',
});

const hipOrKnee = { afraid_to_get_hurt_by_movement: 'true', specific_joint_pain: 6, sleep_rate: 5 };
const shared = {
  exercise_choice: '2',
  physical_activity_choice: '3',
  overall_health: 7,
  eq5d: all('mobility self_care usual_activities pain_discomfort anxiety_depression', '1'),
  free_text_medical_information: 'Sample',
};
const working = {
  work_situation: '0',
  wpai: {
    missed_working_hours_due_to_oa: 4,
    missed_working_hours_due_to_other_reasons: 0,
    hours_actually_worked: 30,
    oa_productivity_effect: 3,
    oa_regular_activities_effect: 4,
    employed: '1',
  },
};

/** What hinders each joint: the same in both reports. */
const exercise = {
  knee: {
    ...hipOrKnee,
    difficulty_walking: 'false',
    koos: all(
      'knee_pain_duration walk_flat_surface going_stairs sitting_lying rising_sitting standing in_out_car twisting_injured_knee knee_aware modified_lifestyle knee_confidence knee_difficulty',
      '2',
    ),
  },
  hip: {
    ...hipOrKnee,
    difficulty_walking: 'true',
    hoos: all(
      'hip_pain_duration walk_flat_surface going_stairs sitting_lying rising_sitting standing in_out_car walk_uneven_surface hip_aware modified_lifestyle hip_confidence hip_difficulty',
      '2',
    ),
  },
  lower_back: {
    low_back_pain_rest: 'false',
    rmdq: {
      ...all(
        'change_position_frequently walk_more_slowly no_house_work handrail_upstairs lie_resting hold_chair help_do_things dressed_slowly stand_short_periods no_bend_kneel hard_get_out_of_chair turn_bed bad_appetite putting_on_socks walk_short_distance sleep_less help_dressed sit_down_much avoid_heavy_jobs bad_tempered slow_upstairs stay_in_bed rmdq_none',
        'false',
      ),
      ...all('stay_at_home painful_back', 'true'),
    },
    specific_joint_pain: 5,
    low_back_radiating_pain: 3,
    sleep_rate: 6,
  },
  hand: {
    afraid_to_get_hurt_by_movement: 'false',
    fihoa: all(
      'turn_key cut_meat use_scissors lift_bottle clench_fist tie_knot use_screwdriver fasten_buttons write accept_handshake',
      '1',
    ),
    specific_joint_pain: 4,
    hand_function: 5,
    hand_stiffness: 4,
    hand_feeling_last_week: 6,
    sleep_rate: 7,
  },
  shoulder: {
    shoulder_pain_rest: 'true',
    spadi: all(
      'worst_pain lying reaching_high touching_neck pushing_arm washing_hair washing_back putting_on_shirt putting_on_shirt_buttons putting_on_pants high_shelf carry_heavy back_pocket',
      5,
    ),
    specific_joint_pain: 7,
    shoulder_radiating_pain: 2,
    sleep_rate: 4,
  },
  neck: {
    neck_pain_rest: 'false',
    npq: all('intensity sleeping numbness duration carrying reading working social driving', '1'),
    specific_joint_pain: 5,
    neck_radiating_pain: 4,
    sleep_rate: 6,
  },
};

const week1 = {
  ...shared,
  ...working,
  ...medicines,
  symptom_duration_v2: '2',
  educational_level_v2: '4',
  patient_acceptable_symptom_state: 'false',
  motivation_readiness: 8,
};
const painElsewhere = (location: string, side?: 'left') => ({
  pain_in_other_joints: 'true',
  other_pain_locations: [{ location, lateral_location: side }],
});
const illnesses = all('lung_disease diabetes cardiovascular_disease rheumatoid_arthritis balance_troubles', 'false');

const w1KneePatientForm = {
  ...week1,
  ...exercise.knee,
  ...painElsewhere('hand', 'left'),
  ...injections('0', '1', '3'),
  arthroscopy_performed_on_specific_joint_v2: 'dont_know',
  joint_replacement_considering_v2: '1',
  other_health_problems: { ...illnesses, diabetes: 'true', causing_walking_difficulties: 'false' },
};
const w1HipPatientForm = {
  ...week1,
  ...exercise.hip,
  ...painElsewhere('upper_back'),
  ...injections('2', '3'),
  arthroscopy_performed_on_specific_joint_v2: 'no',
  joint_replacement_considering_v2: '2',
  other_health_problems: { ...illnesses, causing_walking_difficulties: 'false' },
  patient_acceptable_symptom_state: 'true',
};
const w1LowerBackPatientForm = {
  ...week1,
  ...exercise.lower_back,
  ...painElsewhere('neck'),
  ...injections('0', '3'),
  wants_operation_v2: '0',
  invasive_operation_scheduled: 'true',
  patient_acceptable_symptom_state: 'true',
};
const w1HandPatientForm = {
  ...week1,
  ...exercise.hand,
  ...painElsewhere('neck'),
  ...injections('0', '3', '2'),
  hand_dominant: 'right',
  wants_operation_v2: '1',
  invasive_operation_scheduled: 'false',
  other_health_problems: { ...illnesses, cardiovascular_disease: 'true', psoriasis: 'true' },
};
const w1ShoulderPatientForm = {
  ...week1,
  ...exercise.shoulder,
  ...injections('2', '3'),
  pain_in_other_joints: 'false',
  arthroscopy_performed_on_specific_joint_v2: 'yes',
  wants_operation_v2: '3',
  invasive_operation_scheduled: 'false',
};
const w1NeckPatientForm = { ...week1, ...exercise.neck, pain_in_other_joints: 'false', wants_operation_v2: '1' };

const followUp = {
  ...shared,
  ...working,
  ...medicines,
  pain_locations: [{ location: 'neck' }],
  patient_acceptable_symptom_state: 'false',
  considers_treatment_failed: 'false',
  exercise_motivation: 7,
  therapist_appreciation: '4',
  recommend_others: 8,
};
const sideEffects = {
  unwanted_side_effects: 'true',
  type_of_unwanted_side_effects: ['1', '2'],
  unwanted_side_effects_information: 'Sample',
};

const followUpKneePatientForm = {
  ...followUp,
  ...exercise.knee,
  ...injections('2', '0', '3'),
  pain_locations: [{ location: 'upper_back' }],
  joint_replacement_considering_v2: '3',
  weight: 80,
  unwanted_side_effects: 'false',
};
const followUpHipPatientForm = {
  ...followUp,
  ...exercise.hip,
  ...injections('1', '3'),
  joint_replacement_considering_v2: '0',
  weight: 75,
  work_situation: '5',
  wpai: { oa_regular_activities_effect: 4, employed: '0' },
  considers_treatment_failed: 'true',
  unwanted_side_effects: 'true',
  type_of_unwanted_side_effects: ['1', '0'],
};
const followUpLowerBackPatientForm = {
  ...followUp,
  ...sideEffects,
  ...exercise.lower_back,
  ...injections('1', '3'),
  wants_operation_v2: '2',
  invasive_operation_scheduled: 'false',
  weight: 90,
};
const followUpHandPatientForm = {
  ...followUp,
  ...sideEffects,
  ...exercise.hand,
  ...injections('1', '3'),
  hand_specific_finger_joints: ['left_thumb_mcp'],
  wants_operation_v2: '3',
  invasive_operation_scheduled: 'false',
};
const followUpShoulderForm = {
  ...followUp,
  ...sideEffects,
  ...exercise.shoulder,
  ...injections('1', '3'),
  wants_operation_v2: '1',
  invasive_operation_scheduled: 'false',
};
const followUpNeckForm = {
  ...followUp,
  ...sideEffects,
  ...exercise.neck,
  npq: { ...exercise.neck.npq, improvement: '1' },
  wants_operation_v2: '1',
  weight: 70,
};

/** Whole reports by the joint that is treated, as the server receives them. */
export const sampleReports: Record<Report, Partial<Record<string, FormSelections>>> = {
  week1: {
    knee: w1KneePatientForm,
    hip: w1HipPatientForm,
    lower_back: w1LowerBackPatientForm,
    hand: w1HandPatientForm,
    shoulder: w1ShoulderPatientForm,
    neck: w1NeckPatientForm,
  },
  followUp: {
    knee: followUpKneePatientForm,
    hip: followUpHipPatientForm,
    lower_back: followUpLowerBackPatientForm,
    hand: followUpHandPatientForm,
    shoulder: followUpShoulderForm,
    neck: followUpNeckForm,
  },
};
