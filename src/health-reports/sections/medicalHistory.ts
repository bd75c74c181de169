import type { PainLocation } from '@/core/treatment/painLocationJoint';

import { healthFormOptions } from '../kit/healthFormOptions';
import type { Given, Row } from '../kit/row';
import { healthProblemQuestions } from './healthProblems';
import { afterInjections, afterMedicines, medicineQuestions } from './medicines';
import { isHipOrKnee, isTreated, jointTexts, table, type AskedAbout } from './report';

/** Step 1 of both reports. A joint that is not treated has no questions. */
export function medicalHistorySection({ report, joint }: AskedAbout): readonly Row[] {
  if (!isTreated(joint)) return [];
  return report === 'week1' ? wholeHistory(joint) : sinceLastReport(joint);
}

const formNames: Readonly<Record<string, string>> = { hand: 'Hand', lower_back: 'LowerBack', neck: 'Neck', shoulder: 'Shoulder' };

export function medicalFormId({ location }: PainLocation) {
  const name = formNames[location];
  return name && `medicalForm${name}`;
}

function wholeHistory(joint: PainLocation): readonly Row[] {
  const { location } = joint;
  const labelParams = jointTexts(joint);
  const [surgery, ...moreSurgery] = surgeryQuestions(joint);
  const healthProblems = healthProblemQuestions(joint);

  return [
    {
      name: 'symptom_duration_v2',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SYMPTOM_DURATION_V2.TITLE',
      labelParams,
      input: 'radio',
      options: healthFormOptions.symptomDurationOptionsV2,
      introduction: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.W1.DESCRIPTION',
    },
    {
      name: 'pain_in_other_joints',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.W1.PAIN_IN_OTHER_JOINTS',
      labelParams,
      input: 'radio',
      options: healthFormOptions.yesNoOptions,
      sideBySide: true,
      linked: {
        selectedYes: { value: 'true', selections: [{ name: 'other_pain_locations' }] },
        selectedNo: { value: 'false', selections: [surgery] },
      },
    },
    {
      name: 'other_pain_locations',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.W1.OTHER_PAIN_LOCATIONS',
      labelParams,
      input: 'painLocations',
      marks: 'card',
      shows: ({ answer }) => answer('pain_in_other_joints') === 'true',
    },
    {
      ...surgery,
      shows: ({ answered, answer }) => answered('other_pain_locations') || answer('pain_in_other_joints') === 'false',
    },
    ...moreSurgery,
    ...medicineQuestions({ report: 'week1', joint, next: healthProblems[0] }),
    ...healthProblems,
    {
      name: 'free_text_medical_information',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.FREE_TEXT_MEDICAL_INFORMATION.QUESTION',
      input: 'text',
      shows: beforeFreeText[location],
    },
  ];
}

/** What has been done to the joint, and what is planned. */
function surgeryQuestions(joint: PainLocation): [Row, ...Row[]] {
  const operation = operationQuestion(joint, 'week1');
  if (joint.location === 'hand') {
    return [
      {
        name: 'hand_dominant',
        label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.DOMINANT_HAND',
        input: 'radio',
        options: healthFormOptions.leftRightBothOptions,
        marks: 'question',
      },
      { ...operation, marks: 'question' },
    ];
  }
  if (!isHipOrKnee(joint) && joint.location !== 'shoulder') return [operation];
  return [
    {
      name: 'arthroscopy_performed_on_specific_joint_v2',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.W1.ARTHOSCOPY_PERFORMED_ON_SPECIFIC_JOINT',
      labelParams: jointTexts(joint),
      input: 'radio',
      options: healthFormOptions.yesNoDontKnowOptions,
      marks: 'card',
    },
    operation,
  ];
}

function sinceLastReport(joint: PainLocation): readonly Row[] {
  return table([
    {
      name: 'pain_locations',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_LOCATIONS',
      input: 'painLocations',
      offersNone: true,
      marks: 'card',
    },
    joint.location === 'hand' && {
      name: 'hand_specific_finger_joints',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SPECIFIC_FINGER_JOINT',
      input: 'fingerJoints',
      marks: 'card',
    },
    operationQuestion(joint, 'followUp'),
    ...medicineQuestions({ report: 'followUp', joint }),
  ]);
}

/** The same answer key has other options in each report. */
function operationQuestion(joint: PainLocation, report: AskedAbout['report']): Row {
  const labelParams = jointTexts(joint);
  const isFirst = report === 'week1';
  return isHipOrKnee(joint)
    ? {
        name: 'joint_replacement_considering_v2',
        label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.JOINT_REPLACEMENT',
        labelParams,
        input: 'radio',
        options: isFirst ? healthFormOptions.jointReplacementConsideringW1 : healthFormOptions.jointReplacementConsideringFollowUp,
      }
    : {
        name: 'wants_operation_v2',
        label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WANTS_OPERATION',
        labelParams,
        input: 'radio',
        options: isFirst ? healthFormOptions.wantsOperationW1 : healthFormOptions.wantsOperationFollowUp,
      };
}

const afterWalking = ({ answered, answer }: Given) => answer('balance_troubles') === 'false' || answered('causing_walking_difficulties');
/** Hands need no entry: the question before the free text is always asked. */
const beforeFreeText: Readonly<Record<string, Row['shows']>> = {
  hip: afterWalking,
  knee: afterWalking,
  lower_back: afterInjections,
  shoulder: afterInjections,
  neck: afterMedicines,
};
