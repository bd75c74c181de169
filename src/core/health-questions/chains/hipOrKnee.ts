import { isUserPayerPrivateSector } from '../../user/rules';
import { getAnswer } from '../answers';
import { canAddAcuteQuestions } from '../questionCount';
import { register } from '../questionRepository';
import { MultipleChoiceHealthQuestionData } from '../questions';
import { Tag } from '../tag';
import { addAcuteQuestion } from './acuteQuestions';
import { finishJoint } from './bodyQuestions';
import {
  addExaminedQuestion,
  addPainQuestion,
  addSideQuestion,
  addTrueFalseQuestion,
  painfulSide,
  reportExamined,
} from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

export const addHipSpecificQuestions = (args: TreatmentRepositoryArgs) => addQuestions(args, 'hip');
export const addKneeSpecificQuestions = (args: TreatmentRepositoryArgs) => addQuestions(args, 'knee');

function addQuestions(args: TreatmentRepositoryArgs, joint: 'hip' | 'knee'): Tag {
  const { appConfig, user, maxQuestions, isTreatmentSwitching, isCustomTreatmentEnabled } = args;
  const isSweden = appConfig.market === 'SE';
  const withAcute = canAddAcuteQuestions(isTreatmentSwitching, isCustomTreatmentEnabled);
  let position = 1;
  const percentageDone = () => ++position / maxQuestions;

  addSideQuestion(joint, () => (withAcute ? Tag.ACUTE_DURATION_OF_PAIN : Tag.SPECIFIC_JOINT_OA_DIAGNOSED), percentageDone());
  if (withAcute) {
    addAcuteQuestion({ ...args, question: position, nextQuestion: Tag.SPECIFIC_JOINT_OA_DIAGNOSED });
    position += 1;
  }

  /** A patient with a diagnosis is not asked about an examination: they must have had one. */
  function afterDiagnosis() {
    if (!isSweden) return Tag.PAIN_UNDER_PRESSURE_OR_MOVEMENT;
    if (getAnswer(Tag.SPECIFIC_JOINT_OA_DIAGNOSED) === 'true') {
      reportExamined(user, true);
      return Tag.PAIN_UNDER_PRESSURE_OR_MOVEMENT;
    }
    return isUserPayerPrivateSector(user) ? Tag.PAIN_UNDER_PRESSURE_OR_MOVEMENT : Tag.SPECIFIC_JOINT_EXAMINED;
  }
  addTrueFalseQuestion(
    Tag.SPECIFIC_JOINT_OA_DIAGNOSED,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_OA_DIAGNOSED', { painJoint: painfulSide() }),
    afterDiagnosis,
    percentageDone(),
  );
  if (isSweden) {
    addExaminedQuestion(
      user,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_EXAMINED', { painJoint: painfulSide() }),
      Tag.PAIN_UNDER_PRESSURE_OR_MOVEMENT,
      percentageDone(),
    );
  }
  addTrueFalseQuestion(
    Tag.PAIN_UNDER_PRESSURE_OR_MOVEMENT,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PAIN_UNDER_PREASSURE_OR_MOVEMENT', { painHipKnee: painfulSide() }),
    () => Tag.STIFFNESS_PRESENT,
    percentageDone(),
  );
  addTrueFalseQuestion(
    Tag.STIFFNESS_PRESENT,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.STIFFNESS_PRESENT'),
    () => (getAnswer(Tag.STIFFNESS_PRESENT) === 'true' ? Tag.STIFFNESS_DURATION : Tag.WORKS_STANDING_WALKING_ROTATING),
    percentageDone(),
  );
  const name = joint === 'hip' ? 'HIP' : 'KNEE';
  register(
    new MultipleChoiceHealthQuestionData(
      Tag.STIFFNESS_DURATION,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.STIFFNESS_DURATION'),
      () => [
        { id: 'less_than', translationKey: `TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.STIFFNESS_LESS_DURATION_${name}` },
        { id: 'more_than', translationKey: `TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.STIFFNESS_MORE_DURATION_${name}` },
      ],
      () => Tag.WORKS_STANDING_WALKING_ROTATING,
      percentageDone(),
    ),
  );
  addTrueFalseQuestion(
    Tag.WORKS_STANDING_WALKING_ROTATING,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.WORK_STANDING_WALKING_ROTATING'),
    () => Tag.SOUGHT_CARE_FOR_INJURED_SPECIFIC_JOINT,
    percentageDone(),
  );
  addTrueFalseQuestion(
    Tag.SOUGHT_CARE_FOR_INJURED_SPECIFIC_JOINT,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SOUGHT_CARE_FOR_INJURED_SPECIFIC_JOINT', { painHipKnee: painfulSide() }),
    () => Tag.SPECIFIC_JOINT_PAIN,
    percentageDone(),
  );
  addPainQuestion(
    Tag.SPECIFIC_JOINT_PAIN,
    t => t('TRANSLATION.HEALTH_ALLJOINTS_PAINSCORE', { painJoint: painfulSide() }),
    () => finishJoint(args, position),
    percentageDone(),
  );
  return Tag.MOST_PAINFUL_JOINT;
}
