import type { Market } from '@/core/config/markets';
import type { PainLocation } from '@/core/treatment/painLocationJoint';
import { NumberRangeValidator } from '@/design-system/validators/NumberRangeValidator';

import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';
import { fihoaQuestions } from './fihoa';
import { hoosOrKoosQuestions } from './hoosKoos';
import { npqQuestions } from './npq';
import { jointTexts, type AskedAbout } from './report';
import { spadiQuestions } from './spadi';

/** Step 2 of both reports: habits, then what the joint hinders. A joint that is not treated has no questions. */
export function exerciseSection({ report, joint, market }: AskedAbout & { market: Market }): readonly Row[] {
  const { location } = joint;
  const pain = jointPain(joint);
  const weight = report === 'followUp' ? [weightQuestion(market, location)] : [];

  switch (location) {
    case 'hip':
    case 'knee':
      return [...habits, fearOfMovement(joint), difficultyWalking, ...hoosOrKoosQuestions(location), ...weight, pain, sleep];
    case 'hand':
      return [...habits, fearOfMovement(joint), ...fihoaQuestions, pain, ...handQuestions(joint), sleep];
    case 'lower_back': {
      const before = [...habits, restQuestion('low_back_pain_rest', location)];
      const scales = [pain, radiatingPain('low_back_radiating_pain', 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.RADIATING_PAIN'), sleep];
      return report === 'week1' ? [...before, rmdq, ...scales] : [...before, ...weight, ...scales, rmdq];
    }
    case 'shoulder':
      return [
        ...habits,
        restQuestion('shoulder_pain_rest', location),
        ...spadiQuestions,
        pain,
        radiatingPain('shoulder_radiating_pain', 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.RADIATING_PAIN_SHOULDER'),
        sleep,
      ];
    case 'neck':
      return [
        ...habits,
        restQuestion('neck_pain_rest', location),
        ...npqQuestions(report),
        ...weight,
        pain,
        radiatingPain('neck_radiating_pain', 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.RADIATING_PAIN_NECK'),
        sleep,
      ];
    default:
      return [];
  }
}

const yesOrNo = { input: 'radio', options: healthFormOptions.yesNoOptions, sideBySide: true } as const;

const habits: readonly Row[] = [
  {
    name: 'exercise_choice',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.LIFESTYLE.TRAINING.TITLE',
    input: 'radio',
    options: healthFormOptions.trainingOptions,
    introduction: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.LIFESTYLE.TRAINING.BODY',
  },
  {
    name: 'physical_activity_choice',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.LIFESTYLE.PHYSICAL_ACTIVITY.TITLE',
    input: 'radio',
    options: healthFormOptions.physicalTrainingOptions,
    introduction: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.LIFESTYLE.PHYSICAL_ACTIVITY.BODY',
  },
];

const fearOfMovement = (joint: PainLocation): Row => ({
  ...yesOrNo,
  name: 'afraid_to_get_hurt_by_movement',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.DAMAGE_CONCERN',
  labelParams: jointTexts(joint),
});

const difficultyWalking: Row = { ...yesOrNo, name: 'difficulty_walking', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.DIFFICULTY_WALKING' };

/** Its text names the joint without a side. */
const restQuestion = (name: string, painJoint: string): Row => ({
  ...yesOrNo,
  name,
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SHOULD_REST',
  labelParams: { painJoint },
});

/** What a bad back hinders today. */
const rmdq: Row = {
  name: 'rmdq',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.RMDQ.DESCRIPTION',
  input: 'boxes',
  options: healthFormOptions.rmdqOptions,
  marks: 'question',
};

/** In pounds for the US. */
const weightQuestion = (market: Market, location: string): Row => ({
  name: 'weight',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WEIGHT',
  input: 'number',
  rules: [
    market === 'US'
      ? {
          function: NumberRangeValidator.validate,
          label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.WEIGHT_RANGE_LB',
          args: { min: 67, max: 660 },
        }
      : {
          function: NumberRangeValidator.validate,
          label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.WEIGHT_RANGE',
          args: { min: 30, max: 300 },
        },
  ],
  maxLength: 3,
  marks: location === 'knee' ? 'card' : 'question',
  nextWhileWrong: location === 'knee' || location === 'lower_back',
});

const jointPain = (joint: PainLocation): Row => ({
  name: 'specific_joint_pain',
  label: 'TRANSLATION.HEALTH_ALLJOINTS_PAINSCORE',
  labelParams: jointTexts(joint),
  input: 'scale',
  min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_PAIN',
  max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.UNBEARABLE',
});

const radiatingPain = (name: string, label: Row['label']): Row => ({
  name,
  label,
  input: 'scale',
  min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_RADIATING',
  max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.MAX_RADIATING',
});

function handQuestions(joint: PainLocation): readonly Row[] {
  const isLeft = joint.lateral_location === 'left';
  return [
    {
      name: 'hand_function',
      label: isLeft ? 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.FUNCTION_LEFT' : 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.FUNCTION_RIGHT',
      input: 'scale',
      min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_PROBLEMS',
      max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.MAX_DISABILITY',
    },
    {
      name: 'hand_stiffness',
      label: isLeft ? 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.STIFFNESS_LEFT' : 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.STIFFNESS_RIGHT',
      input: 'scale',
      min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NONE',
      max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.EXTREME',
    },
    {
      name: 'hand_feeling_last_week',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.FEELING_LAST_WEEK',
      labelParams: jointTexts(joint),
      input: 'scale',
      min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_SYMPTOMS',
      max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.WORST_POSSIBLE',
    },
  ];
}

const sleep: Row = {
  name: 'sleep_rate',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SLEEP_RATE',
  input: 'scale',
  min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.VERY_POOR',
  max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.VERY_GOOD',
  redTextLeft: true,
};
