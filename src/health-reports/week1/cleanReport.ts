import type { PainLocation } from '@/core/treatment/painLocationJoint';

import { cleanAnswers } from '../common/cleanAnswers';
import { storeAnswer, type FormSelections } from '../kit/questionForm';
import { isHipOrKnee } from '../sections/report';

const illnesses = ['lung_disease', 'diabetes', 'cardiovascular_disease', 'rheumatoid_arthritis', 'balance_troubles'];
const group = 'other_health_problems';

/** The body of the first report. */
export function cleanReport(selections: FormSelections, joint: PainLocation): FormSelections {
  const answers = cleanAnswers(selections, joint);
  const problems = Object.entries(selections[group] ?? {});
  const isIll = problems.some(([name, answer]) => illnesses.includes(name) && answer === 'true');
  // Only patients with an illness are asked whether it makes walking hard.
  return isHipOrKnee(joint) && !isIll ? storeAnswer(answers, 'causing_walking_difficulties', 'false', group) : answers;
}
