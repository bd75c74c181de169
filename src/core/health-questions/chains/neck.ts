import { isUserPayerPrivateSector } from '../../user/rules';
import { getAnswer } from '../answers';
import { canAddAcuteQuestions } from '../questionCount';
import { register } from '../questionRepository';
import { MultipleAnswerHealthQuestionData, MultipleChoiceHealthQuestionData } from '../questions';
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
} from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

export function addNeckSpecificQuestions(args: TreatmentRepositoryArgs): Tag {
  const { appConfig, user, seekHelpFor, maxQuestions, isTreatmentSwitching, isCustomTreatmentEnabled } = args;
  let position = 1;
  const percentageDone = () => ++position / maxQuestions;
  let first = Tag.FREQUENCY_OF_PAIN;

  if (appConfig.market === 'SE') {
    const withExamined = !isUserPayerPrivateSector(user);
    if (withExamined) first = Tag.SPECIFIC_JOINT_EXAMINED;
    if (canAddAcuteQuestions(isTreatmentSwitching, isCustomTreatmentEnabled)) {
      first = addAcuteQuestion({ ...args, question: position, nextQuestion: first });
      position += 1;
    }
    if (withExamined) {
      addExaminedQuestion(
        user,
        t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_EXAMINED_IN', { painJoint: 'neck' }),
        Tag.FREQUENCY_OF_PAIN,
        percentageDone(),
      );
    }
  }

  addFrequencyQuestion(seekHelpFor, percentageDone());
  register(
    new MultipleAnswerHealthQuestionData(
      Tag.WHEN_PAIN_OCCURS,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.WHEN_PAIN_OCCURS', { joint: seekHelpFor }),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SUBTITLE_SEVERAL_OPTIONS'),
      [
        { id: 'moving', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.MOVING' },
        { id: 'walking', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.WHILE_WALKING' },
        { id: 'still', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.SITTING_STANDING' },
        { id: 'lying', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.WHILE_LYING' },
        { id: 'at_night', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.AT_NIGHT' },
      ],
      () => Tag.NECK_RELATED_PAIN,
      percentageDone(),
    ),
  );
  register(
    new MultipleAnswerHealthQuestionData(
      Tag.NECK_RELATED_PAIN,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.NECK_RELATED_PAIN.TITLE'),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SUBTITLE_SEVERAL_OPTIONS'),
      [
        { id: 'headache', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HEADACHE' },
        { id: 'dizziness', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.DIZZINESS' },
        {
          id: 'concentration_difficulties',
          translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.CONCENTRATION_DIFFICULTIES',
        },
        { id: 'sleep_disorder', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.SLEEP_DISORDER' },
        { id: 'no_related_pain', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.NO_PAIN' },
      ],
      () => Tag.PAIN_CAUSED_BY_ACCIDENT,
      percentageDone(),
    ),
  );
  addAccidentQuestion(Tag.PAIN_CAUSED_BY_ACCIDENT, Tag.REDUCED_SENSATION, percentageDone());
  addYesNoQuestion(
    Tag.REDUCED_SENSATION,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.REDUCED_SENSATION'),
    () => Tag.REDUCED_STRENGTH,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.REDUCED_STRENGTH,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.REDUCED_STRENGTH'),
    () => Tag.HAVE_HAD_CANCER,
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
    t => t('TRANSLATION.FOLLOWUP_HEALTH_PAGE.RADIATING_PAIN_NECK'),
    () => (getAnswer(Tag.RADIATING_PAIN) === '0' ? finishJoint(args, position) : Tag.RADIATING_DISTANCE),
    percentageDone(),
  );
  register(
    new MultipleChoiceHealthQuestionData(
      Tag.RADIATING_DISTANCE,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.RADIATING_DISTANCE'),
      () => [
        { id: 'to_shoulder', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.TO_SHOULDER' },
        { id: 'out_in_the_arm', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.OUT_IN_THE_ARM' },
        { id: 'to_hand', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.TO_HAND' },
      ],
      () => finishJoint(args, position),
      percentageDone(),
    ),
  );
  return first;
}
