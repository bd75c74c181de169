import { isUserPayerPrivateSector } from '../../user/rules';
import { getAnswer } from '../answers';
import { canAddAcuteQuestions } from '../questionCount';
import { register } from '../questionRepository';
import { MultipleAnswerHealthQuestionData, NotChronicHealthQuestionData, NotChronicScreenData } from '../questions';
import { Tag } from '../tag';
import { addAcuteQuestion } from './acuteQuestions';
import { finishJoint } from './bodyQuestions';
import {
  addAccidentQuestion,
  addCancerQuestion,
  addExaminedQuestion,
  addFrequencyQuestion,
  addPainQuestion,
  addRedFlagScreen,
  addYesNoQuestion,
  unlessYes,
} from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

export function addLowBackSpecificQuestions(args: TreatmentRepositoryArgs): Tag {
  const { appConfig, user, seekHelpFor, maxQuestions, isTreatmentSwitching, isCustomTreatmentEnabled } = args;
  let position = 1;
  const percentageDone = () => ++position / maxQuestions;
  let first = Tag.FREQUENCY_OF_PAIN;

  if (appConfig.market === 'SE') {
    const withExamined = !isUserPayerPrivateSector(user);
    first = withExamined ? Tag.SPECIFIC_JOINT_EXAMINED : Tag.DURATION_OF_PAIN;
    if (canAddAcuteQuestions(isTreatmentSwitching, isCustomTreatmentEnabled)) {
      first = addAcuteQuestion({ ...args, question: position, nextQuestion: first });
      position += 1;
    }
    if (withExamined) {
      addExaminedQuestion(
        user,
        t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_EXAMINED_IN', { painJoint: 'lower_back' }),
        Tag.DURATION_OF_PAIN,
        percentageDone(),
      );
    }
    addThreeWeeksQuestion(percentageDone());
  }

  addFrequencyQuestion(seekHelpFor, percentageDone());
  register(
    new MultipleAnswerHealthQuestionData(
      Tag.WHEN_PAIN_OCCURS,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.WHEN_PAIN_OCCURS', { joint: seekHelpFor }),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SUBTITLE_SEVERAL_OPTIONS'),
      [
        { id: 'lying', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.LYING' },
        { id: 'sitting', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.SITTING' },
        { id: 'standing', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.STANDING' },
        { id: 'walking', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.WALKING' },
        { id: 'lifting', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.LIFTING' },
      ],
      () => Tag.PAIN_CAUSED_BY_ACCIDENT,
      percentageDone(),
    ),
  );
  addAccidentQuestion(Tag.PAIN_CAUSED_BY_ACCIDENT, Tag.LOW_BACK_LOSS_SENSATION, percentageDone());
  addYesNoQuestion(
    Tag.LOW_BACK_LOSS_SENSATION,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.LOW_BACK_LOSS_SENSATION'),
    unlessYes(Tag.LOW_BACK_LOSS_SENSATION, Tag.HAVE_HAD_CANCER),
    percentageDone(),
  );
  addRedFlagScreen();
  addCancerQuestion(percentageDone());
  addPainQuestion(
    Tag.SPECIFIC_JOINT_PAIN,
    t => t('TRANSLATION.HEALTH_ALLJOINTS_PAINSCORE', { painJoint: seekHelpFor }),
    () => Tag.RADIATING_PAIN,
    percentageDone(),
  );
  addPainQuestion(
    Tag.RADIATING_PAIN,
    t => t('TRANSLATION.FOLLOWUP_HEALTH_PAGE.RADIATING_PAIN'),
    () => finishJoint(args, position),
    percentageDone(),
  );
  return first;
}

/** Back pain that has just begun mostly goes by itself. */
function addThreeWeeksQuestion(percentageDone: number) {
  register(
    new NotChronicHealthQuestionData(
      Tag.DURATION_OF_PAIN,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.HOW_LONG_BACK_PROBLEMS'),
      () => [
        { id: 'more_than_three_weeks', translationKey: 'TRANSLATION.YES' },
        { id: 'less_than_three_weeks', translationKey: 'TRANSLATION.NO' },
      ],
      () => (getAnswer(Tag.DURATION_OF_PAIN) === 'less_than_three_weeks' ? Tag.BACK_NOT_CHRONIC : Tag.FREQUENCY_OF_PAIN),
      percentageDone,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.BACK_NOT_CHRONIC_QUESTIONS_DESCRIPTION'),
    ),
  );
  register(
    new NotChronicScreenData(
      Tag.BACK_NOT_CHRONIC,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.BACK_NOT_CHRONIC_TITLE'),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.BACK_NOT_CHRONIC'),
      () => Tag.STOP,
      0,
    ),
  );
}
