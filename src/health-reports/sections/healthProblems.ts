import type { PainLocation } from '@/core/treatment/painLocationJoint';

import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';
import { isHipOrKnee, table } from './report';

const group = 'other_health_problems';
const walking = { group, name: 'causing_walking_difficulties' };
const problems = ['lung_disease', 'diabetes', 'cardiovascular_disease', 'rheumatoid_arthritis', 'balance_troubles'];
const yesOrNo = { group, input: 'radio', options: healthFormOptions.yesNoOptions, sideBySide: true } as const;

/**
 * Other illnesses, in one card, for hips, knees and hands. With a bad hip or knee, any of them leads to the question whether it makes
 * walking hard.
 */
export function healthProblemQuestions(joint: PainLocation): readonly Row[] {
  const asksAboutWalking = isHipOrKnee(joint);
  if (!asksAboutWalking && joint.location !== 'hand') return [];

  // A "No" takes back the answer on walking, also while another problem remains.
  const linked = asksAboutWalking ? { selectedYes: { value: 'true', selections: [walking] } } : undefined;
  const another = { ...yesOrNo, continuesCard: true, linked } as const;

  return table([
    {
      ...yesOrNo,
      name: 'lung_disease',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.LUNG_DISEASE',
      introduction: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.DESCRIPTION',
      marks: 'question',
      linked,
      shows: ({ answered, answer }) =>
        answer('injection_received') === 'false' || (answer('injection_received') === 'true' && answered('injection_received_types')),
    },
    { ...another, name: 'diabetes', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.DIABETES' },
    {
      ...another,
      name: 'cardiovascular_disease',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.CARDIOVASCULAR_DISEASE',
    },
    {
      ...another,
      name: 'rheumatoid_arthritis',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.RHEUMATOID_ARTHRITIS',
    },
    joint.location === 'hand' && {
      ...another,
      name: 'psoriasis',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.PSORIASIS',
    },
    {
      ...another,
      name: 'balance_troubles',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS.BALANCE_TROUBLES',
      marks: asksAboutWalking ? undefined : 'question',
      endsStep: answer => !asksAboutWalking || answer === 'false',
    },
    asksAboutWalking && {
      ...yesOrNo,
      ...walking,
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.OTHER_HEALTH_PROBLEMS_CAUSING_WALKING_DIFFICULTIES',
      continuesCard: true,
      marks: 'question',
      endsStep: true,
      shows: ({ answered, answer }) => answered('balance_troubles') && problems.some(name => answer(name) === 'true'),
    },
  ]);
}
