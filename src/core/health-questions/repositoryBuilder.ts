import type { AppConfig } from '../config/appConfig';
import { getAppHasDateInputHealthQuestion, getAppHasDatePickerHealthQuestion } from '../config/marketRules';
import type { AvailableJoints, TreatmentSwitchingJoints } from '../treatment/availableJoints';
import type { User } from '../user/user';
import { getAnswer, isAdditionalJoint } from './answers';
import { addAdditionalJointsQuestions } from './chains/additionalJoints';
import { addHandSpecificQuestions } from './chains/hand';
import { addHipSpecificQuestions, addKneeSpecificQuestions } from './chains/hipOrKnee';
import { addLowBackSpecificQuestions } from './chains/lowBack';
import { addNeckSpecificQuestions } from './chains/neck';
import { addShoulderSpecificQuestions } from './chains/shoulder';
import type { TreatmentRepositoryArgs } from './chains/treatmentRepositoryArgs';
import { getEnabledOptions } from './jointOptions';
import { getMaxQuestions } from './questionCount';
import { questionRepository, register, type QuestionRepository } from './questionRepository';
import { NoHealthQuestionData, SectionedHealthQuestionData } from './questions';
import { Tag } from './tag';

interface Flow {
  appConfig: AppConfig;
  user: User;
  isTreatmentSwitching: boolean;
  isCustomTreatmentEnabled: boolean;
}

const chains: Partial<Record<string, (args: TreatmentRepositoryArgs) => Tag>> = {
  hip: addHipSpecificQuestions,
  knee: addKneeSpecificQuestions,
  shoulder: addShoulderSpecificQuestions,
  lower_back: addLowBackSpecificQuestions,
  hand: addHandSpecificQuestions,
  neck: addNeckSpecificQuestions,
};

/** Prepares the questions about the chosen joint and gives the first. */
export function getTreatmentRepository(args: TreatmentRepositoryArgs): Tag {
  const { seekHelpFor } = args;
  if (isAdditionalJoint(seekHelpFor)) return addAdditionalJointsQuestions(args, seekHelpFor);
  return chains[seekHelpFor]?.(args) ?? Tag.JOINT_NOT_SUPPORTED;
}

function addChosenJoint(flow: Flow): Tag {
  const { appConfig, isTreatmentSwitching, isCustomTreatmentEnabled } = flow;
  const seekHelpFor = String(getAnswer(Tag.SEEK_HELP_FOR));
  const hasDateInput = getAppHasDateInputHealthQuestion(appConfig);
  const hasDatePicker = getAppHasDatePickerHealthQuestion(appConfig);
  const hasDateQuestion = hasDateInput || hasDatePicker;
  const maxQuestions = getMaxQuestions(seekHelpFor, hasDateQuestion, appConfig, isTreatmentSwitching, isCustomTreatmentEnabled);
  return getTreatmentRepository({ ...flow, seekHelpFor, maxQuestions, hasDateInput, hasDatePicker });
}

/** Prepares the joint picker. The questions about a joint are prepared when the patient goes on from there. */
export function getRepository({
  availableJoints,
  previousJoints,
  ...flow
}: Flow & { availableJoints: AvailableJoints; previousJoints: TreatmentSwitchingJoints['previous'] }): QuestionRepository {
  register(
    new NoHealthQuestionData(
      Tag.JOINT_NOT_SUPPORTED,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.OTHER_JOINT'),
      'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.JOINT_NOT_SUPPORTED',
      () => Tag.STOP,
      0,
    ),
  );

  register(
    new SectionedHealthQuestionData(
      Tag.SEEK_HELP_FOR,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SEEK_HELP_FOR'),
      () => getEnabledOptions(availableJoints, previousJoints),
      () => [{ id: 'other', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.OTHER_JOINT' }],
      () => addChosenJoint(flow),
      0,
      flow.isTreatmentSwitching,
    ),
  );
  return questionRepository;
}

/** Prepares the questions about a joint that is chosen and stored already. */
export function getExploreRepository(flow: Omit<Flow, 'isCustomTreatmentEnabled'>): QuestionRepository {
  addChosenJoint({ ...flow, isCustomTreatmentEnabled: false });
  return questionRepository;
}
