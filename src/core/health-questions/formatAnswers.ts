import type { AppConfig } from '../config/appConfig';
import { getAppHeightUnit, getAppWeightUnit } from '../config/marketRules';
import type { User } from '../user/user';
import { getAnswer, hasAnsweredAcute, isAdditionalJoint, type HealthQuestionAnswer } from './answers';
import { Tag } from './tag';

type AnswerValue = HealthQuestionAnswer | number | boolean | undefined;
/** The answers as the server takes them. Members without a value are not sent. */
export type HealthQuestionAnswers = Readonly<Record<string, AnswerValue>>;

const hipOrKnee = {
  specific_joint_oa_diagnosed: Tag.SPECIFIC_JOINT_OA_DIAGNOSED,
  pain_under_pressure_or_movement: Tag.PAIN_UNDER_PRESSURE_OR_MOVEMENT,
  stiffness_present: Tag.STIFFNESS_PRESENT,
  stiffness_duration: Tag.STIFFNESS_DURATION,
  works_standing_walking_rotating: Tag.WORKS_STANDING_WALKING_ROTATING,
  sought_care_for_injured_specific_joint: Tag.SOUGHT_CARE_FOR_INJURED_SPECIFIC_JOINT,
  specific_joint_pain: Tag.SPECIFIC_JOINT_PAIN,
};

/** Which question each member of the record answers. */
const jointMembers: Partial<Record<string, Readonly<Record<string, Tag>>>> = {
  hip: hipOrKnee,
  knee: hipOrKnee,
  hand: {
    specific_joint_oa_diagnosed: Tag.SPECIFIC_JOINT_OA_DIAGNOSED,
    specific_joint_pain: Tag.SPECIFIC_JOINT_PAIN,
    hand_specific_finger_joints: Tag.HAND_SPECIFIC_FINGER_JOINT,
    hand_knuckles_swollen: Tag.HAND_KNUCKLE_SWOLLEN,
    hand_wrists_pain: Tag.HAND_WRISTS_PAIN,
    hand_wrists_swollen: Tag.HAND_WRISTS_SWOLLEN,
  },
  shoulder: {
    frequency_of_shoulder_pain: Tag.FREQUENCY_OF_PAIN,
    when_shoulder_pain_occurs: Tag.WHEN_PAIN_OCCURS,
    shoulder_pain_caused_by_accident: Tag.PAIN_CAUSED_BY_ACCIDENT,
    chest_pain: Tag.CHEST_PAIN,
    have_had_cancer: Tag.HAVE_HAD_CANCER,
    specific_joint_pain: Tag.SPECIFIC_JOINT_PAIN,
    shoulder_radiating_pain: Tag.RADIATING_PAIN,
    shoulder_type_of_pain: Tag.PAIN_TYPE,
  },
  neck: {
    frequency_of_neck_pain: Tag.FREQUENCY_OF_PAIN,
    when_neck_pain_occurs: Tag.WHEN_PAIN_OCCURS,
    neck_related_pain: Tag.NECK_RELATED_PAIN,
    neck_pain_caused_by_accident: Tag.PAIN_CAUSED_BY_ACCIDENT,
    reduced_sensation: Tag.REDUCED_SENSATION,
    reduced_strength: Tag.REDUCED_STRENGTH,
    have_had_cancer: Tag.HAVE_HAD_CANCER,
    specific_joint_pain: Tag.SPECIFIC_JOINT_PAIN,
    neck_radiating_pain: Tag.RADIATING_PAIN,
    radiating_pain_distance: Tag.RADIATING_DISTANCE,
  },
  lower_back: {
    frequency_of_low_back_pain: Tag.FREQUENCY_OF_PAIN,
    when_low_back_pain_occurs: Tag.WHEN_PAIN_OCCURS,
    low_back_pain_caused_by_accident: Tag.PAIN_CAUSED_BY_ACCIDENT,
    low_back_loss_sensation: Tag.LOW_BACK_LOSS_SENSATION,
    have_had_cancer: Tag.HAVE_HAD_CANCER,
    specific_joint_pain: Tag.SPECIFIC_JOINT_PAIN,
    low_back_radiating_pain: Tag.RADIATING_PAIN,
  },
};

const acuteMembers = {
  pain_duration: Tag.ACUTE_DURATION_OF_PAIN,
  specific_joint_examined: Tag.ACUTE_SPECIFIC_JOINT_EXAMINED,
  pain_frequency: Tag.ACUTE_FREQUENCY_OF_PAIN,
  specific_joint_pain: Tag.ACUTE_SPECIFIC_JOINT_PAIN,
  radiating_pain: Tag.ACUTE_RADIATING_PAIN_SCALE,
  night_pain: Tag.ACUTE_NIGHT_PAIN,
  pain_caused_by_accident: Tag.ACUTE_PAIN_CAUSED_BY_ACCIDENT,
  chest_pain: Tag.ACUTE_CHEST_PAIN,
  reduced_sensation: Tag.ACUTE_REDUCED_SENSATION,
  reduced_sensation_abdomen: Tag.ACUTE_REDUCED_SENSATION_ABDOMEN,
  have_had_cancer: Tag.ACUTE_HAVE_HAD_CANCER,
  unexplained_weight_loss: Tag.ACUTE_WEIGHT_LOSS,
};

const answersOf = (members: Readonly<Record<string, Tag>>): HealthQuestionAnswers =>
  Object.fromEntries(Object.entries(members).map(([member, tag]) => [member, getAnswer(tag)]));

function acuteAnswers(): HealthQuestionAnswers {
  const answers = answersOf(acuteMembers);
  // The level is still stored if the patient went back and changed their mind about the radiating pain.
  return getAnswer(Tag.ACUTE_RADIATING_PAIN) === 'false' ? { ...answers, radiating_pain: undefined } : answers;
}

/** Also true if the patient was not asked, and for a hip or a knee with a diagnosis, even if they had answered "no" before. */
function wasExamined(joint: string) {
  const isDiagnosed = ['hip', 'knee'].includes(joint) && getAnswer(Tag.SPECIFIC_JOINT_OA_DIAGNOSED) === 'true';
  return isDiagnosed || (getAnswer(Tag.SPECIFIC_JOINT_EXAMINED) ?? true);
}

function nonAcuteAnswers({ market }: AppConfig, joint: string): HealthQuestionAnswers {
  const members = jointMembers[joint];
  if (!members) return {};
  if (market !== 'SE') return answersOf(members);
  return {
    ...answersOf(members),
    ...(joint === 'lower_back' && { low_back_three_weeks_pain: getAnswer(Tag.DURATION_OF_PAIN) === 'more_than_three_weeks' }),
    specific_joint_examined: wasExamined(joint),
  };
}

/** "true" becomes true and "7" becomes 7; words stay as they are. */
function toValue(answer: AnswerValue): AnswerValue {
  if (typeof answer !== 'string') return answer;
  try {
    return JSON.parse(answer) as AnswerValue;
  } catch {
    return answer;
  }
}

/** The record for the server. For a patient in treatment, given as `user`, the body's data comes from the health journal. */
export function formatAnswers(appConfig: AppConfig, user?: User): HealthQuestionAnswers {
  const joint = String(getAnswer(Tag.SEEK_HELP_FOR));
  const body = user?.patient_profile.health_journal ?? {
    gender: getAnswer(Tag.GENDER),
    height: getAnswer(Tag.HEIGHT),
    weight: getAnswer(Tag.WEIGHT),
  };
  const birthday = getAnswer(Tag.DATE);
  const answers: HealthQuestionAnswers = {
    ...(hasAnsweredAcute() || isAdditionalJoint(joint) ? acuteAnswers() : nonAcuteAnswers(appConfig, joint)),
    most_painful_joint: ['lower_back', 'neck'].includes(joint) ? joint : getAnswer(Tag.MOST_PAINFUL_JOINT),
    gender: body.gender,
    height: body.height,
    height_unit: getAppHeightUnit(appConfig),
    weight: body.weight,
    weight_unit: getAppWeightUnit(appConfig),
    ...(birthday && { birthday }),
  };
  return Object.fromEntries(Object.entries(answers).map(([member, answer]) => [member, toValue(answer)]));
}
