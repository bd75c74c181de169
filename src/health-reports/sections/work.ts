import { PatternValidator } from '@/design-system/validators/PatternValidator';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';

import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';
import { isTreated, jointTexts, type AskedAbout } from './report';

/** Step 6 of both reports: work, and how things stand with the joint. A joint that is not treated has no questions. */
export function workSection(asked: AskedAbout): readonly Row[] {
  if (!isTreated(asked.joint)) return [];
  return asked.report === 'week1'
    ? [education, ...workQuestions(asked), satisfaction(asked), readinessToStart(asked)]
    : [...workQuestions(asked), satisfaction(asked), ...outcome];
}

const yesOrNo = { input: 'radio', options: healthFormOptions.yesNoOptions, sideBySide: true } as const;

const education: Row = {
  name: 'educational_level_v2',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EDUCATIONAL_LEVEL.TITLE',
  input: 'radio',
  options: healthFormOptions.educationalLevelOptionsV2,
};

const wpai = (name: string) => ({ group: 'wpai', name });
const missedHours = wpai('missed_working_hours_due_to_oa');
const otherMissedHours = wpai('missed_working_hours_due_to_other_reasons');
const hoursWorked = wpai('hours_actually_worked');
const productivity = wpai('oa_productivity_effect');
const activities = wpai('oa_regular_activities_effect');

const hours = {
  input: 'number',
  rules: [{ function: PatternValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.HOURS', args: { regexp: /^\d{1,2}$/ } }],
  maxLength: 2,
  marks: 'card',
} as const;

/** The hours of the past week, and how much the joint hindered work and the rest of life. */
function workQuestions({ report, joint }: AskedAbout): readonly Row[] {
  const labelParams = jointTexts(joint);
  const aboutWork = [missedHours, otherMissedHours, hoursWorked, productivity];

  return [
    {
      name: 'work_situation',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WORK_SITUATION.TITLE',
      input: 'radio',
      options: healthFormOptions.workSituationOptions,
      clearsAgain: true,
      linked: {
        selectedZero: { value: '0', selections: report === 'week1' ? aboutWork : [...aboutWork, activities] },
        selectedNotZero: { value: answer => answer !== '0', selections: [activities] },
      },
    },
    {
      ...missedHours,
      ...hours,
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.MISSED_WORK_HOURS_DUE_TO_OA.TITLE',
      labelParams,
      title: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.MAIN_TITLE',
      details: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.MISSED_WORK_HOURS_DUE_TO_OA.DESCRIPTION',
      shows: ({ answer }) => answer('work_situation') === '0',
    },
    {
      ...otherMissedHours,
      ...hours,
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.MISSED_WORK_HOURS_DUE_TO_OTHER_REASONS',
      shows: ({ answered, answer }) => answered(missedHours.name) && answer('work_situation') === '0',
    },
    {
      ...hoursWorked,
      ...hours,
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.HOURS_ACTUALLY_WORKED',
      shows: ({ answered, answer }) => answered(otherMissedHours.name) && answer('work_situation') === '0',
      linked: {
        selectedZero: { value: 0, selections: [activities] },
        selectedNotZero: { value: answer => answer !== 0, selections: [productivity] },
      },
    },
    {
      ...productivity,
      input: 'scale',
      heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_PRODUCTIVITY_EFFECT.TITLE',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_PRODUCTIVITY_EFFECT.DESCRIPTION',
      labelParams,
      min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_PRODUCTIVITY_EFFECT.MIN_SHORTENED_LET_COPYTEAM_KNOW',
      max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_PRODUCTIVITY_EFFECT.MAX_SHORTENED_LET_COPYTEAM_KNOW',
      marks: 'card',
      shows: ({ answer }) => Boolean(answer(hoursWorked.name)), // neither 0 nor an emptied field
    },
    {
      ...activities,
      input: 'scale',
      heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_REGULAR_ACTIVITIES_EFFECT.TITLE',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_REGULAR_ACTIVITIES_EFFECT.DESCRIPTION',
      labelParams,
      min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_REGULAR_ACTIVITIES_EFFECT.MIN_SHORTENED_LET_COPYTEAM_KNOW',
      max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.OA_REGULAR_ACTIVITIES_EFFECT.MAX_SHORTENED_LET_COPYTEAM_KNOW',
      marks: 'card',
      shows({ answered, answer }) {
        const situation = answer('work_situation');
        return (situation !== undefined && situation !== '0') || answer(hoursWorked.name) === 0 || answered(productivity.name);
      },
    },
  ];
}

const satisfaction = ({ report, joint }: AskedAbout): Row => ({
  ...yesOrNo,
  name: 'patient_acceptable_symptom_state',
  heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PATIENT_ACCEPTABLE_SYMPTOM_STATE.TITLE',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PATIENT_ACCEPTABLE_SYMPTOM_STATE.DESCRIPTION_NEW',
  labelParams: jointTexts(joint),
  linked:
    report === 'week1'
      ? undefined
      : {
          selectedNo: { value: 'false', selections: [{ name: 'considers_treatment_failed' }] },
          selectedYes: { value: 'true', selections: [{ name: 'unwanted_side_effects' }] },
        },
});

const readinessToStart = ({ joint }: AskedAbout): Row => ({
  name: 'motivation_readiness',
  label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.MOTIVATION_READINESS.TITLE_JOINTS',
  labelParams: jointTexts(joint),
  input: 'scale',
  min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.MOTIVATION_READINESS.MIN',
  max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.MOTIVATION_READINESS.MAX',
  redTextLeft: true,
});

/** How the treatment has gone so far. */
const outcome: readonly Row[] = [
  {
    ...yesOrNo,
    name: 'considers_treatment_failed',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.FOLLOWUP.CONSIDERS_TREATMENT_FAILED',
    continuesCard: true,
    marks: 'question',
    shows: ({ answer }) => answer('patient_acceptable_symptom_state') === 'false',
  },
  {
    ...yesOrNo,
    name: 'unwanted_side_effects',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.UNWANTED_SIDEEFFECTS',
    shows: ({ answered, answer }) => answered('considers_treatment_failed') || answer('patient_acceptable_symptom_state') === 'true',
    linked: { selectedYes: { value: 'true', selections: [{ name: 'type_of_unwanted_side_effects' }] } },
  },
  {
    name: 'type_of_unwanted_side_effects',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.UNWANTED_SIDEEFFECT_TYPES',
    input: 'boxes',
    options: healthFormOptions.unwantedSideEffectTypes,
    redBoxes: true,
    continuesCard: true,
    marks: 'question',
    shows: ({ answer }) => answer('unwanted_side_effects') === 'true',
  },
  {
    name: 'unwanted_side_effects_information',
    label: '',
    input: 'text',
    spokenLabel: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.UNWANTED_SIDEEFFECTS_TYPE.CHOICE_3',
    rules: [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' }],
    continuesCard: true,
    marks: 'question',
    shows: ({ answer, ticked }) => answer('unwanted_side_effects') === 'true' && ticked('type_of_unwanted_side_effects', '2'),
  },
  {
    name: 'exercise_motivation',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EXERCISE_MOTIVATION',
    input: 'scale',
    min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EXERCISE_MOTIVATION_MIN',
    max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EXERCISE_MOTIVATION_MAX',
    redTextLeft: true,
    endsStep: true,
    shows: ({ answered, answer }) => answered('type_of_unwanted_side_effects') || answer('unwanted_side_effects') === 'false',
  },
  {
    name: 'free_text_medical_information',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.FREE_TEXT_MEDICAL_INFORMATION.QUESTION',
    input: 'text',
  },
];
