import type { AdditionalJoint } from '../answers';
import { Tag } from '../tag';
import { addAcuteQuestion, addAcuteQuestions } from './acuteQuestions';
import { addSideQuestion } from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

/** These joints have the questions about recent pain only, however long it has lasted. */
export function addAdditionalJointsQuestions(builderArgs: TreatmentRepositoryArgs, joint: AdditionalJoint): Tag {
  const args = { ...builderArgs, seekHelpFor: joint };
  const { nextQuestion, maxQuestions } = addAcuteQuestions({ ...args, question: 3 });
  addAcuteQuestion({ ...args, maxQuestions, question: 2, nextQuestion, alreadyAddedAcuteQuestions: true });
  addSideQuestion(joint, () => Tag.ACUTE_DURATION_OF_PAIN, 2 / maxQuestions);
  return Tag.MOST_PAINFUL_JOINT;
}
