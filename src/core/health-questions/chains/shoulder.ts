import { isUserPayerPrivateSector } from '../../user/rules';
import { canAddAcuteQuestions } from '../questionCount';
import { register } from '../questionRepository';
import { MultipleAnswerHealthQuestionData } from '../questions';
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
  addSideQuestion,
  addYesNoQuestion,
  painfulSide,
  unlessYes,
} from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

export function addShoulderSpecificQuestions(args: TreatmentRepositoryArgs): Tag {
  const { appConfig, user, seekHelpFor, maxQuestions, isTreatmentSwitching, isCustomTreatmentEnabled } = args;
  const withExamined = appConfig.market === 'SE' && !isUserPayerPrivateSector(user);
  let position = 1;
  const percentageDone = () => ++position / maxQuestions;

  let afterSide = withExamined ? Tag.SPECIFIC_JOINT_EXAMINED : Tag.FREQUENCY_OF_PAIN;
  addSideQuestion('shoulder', () => afterSide, percentageDone());
  if (canAddAcuteQuestions(isTreatmentSwitching, isCustomTreatmentEnabled)) {
    afterSide = addAcuteQuestion({ ...args, question: position, nextQuestion: afterSide });
    position += 1;
  }
  if (withExamined) {
    addExaminedQuestion(
      user,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_EXAMINED_IN', { painJoint: painfulSide() }),
      Tag.FREQUENCY_OF_PAIN,
      percentageDone(),
    );
  }

  addFrequencyQuestion(seekHelpFor, percentageDone());
  register(
    new MultipleAnswerHealthQuestionData(
      Tag.WHEN_PAIN_OCCURS,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.WHEN_PAIN_OCCURS', { joint: seekHelpFor }),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SUBTITLE_SEVERAL_OPTIONS'),
      [
        { id: 'resting', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.REST' },
        { id: 'during_activity', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.DURING_ACTIVITY' },
        { id: 'after_activity', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.AFTER_ACTIVITY' },
        { id: 'using_arms_high', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.ARMS_ABOVE_SHOULDER_HEIGHT' },
        { id: 'using_arms_low', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.ARMS_BELOW_SHOULDER_HEIGHT' },
        { id: 'hand_behind_back', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_BENHIND_BACK' },
        { id: 'hand_behind_neck', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.SCRATCH_NECK' },
      ],
      () => Tag.PAIN_CAUSED_BY_ACCIDENT,
      percentageDone(),
    ),
  );
  addAccidentQuestion(Tag.PAIN_CAUSED_BY_ACCIDENT, Tag.CHEST_PAIN, percentageDone());
  addYesNoQuestion(
    Tag.CHEST_PAIN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.CHEST_PAIN'),
    unlessYes(Tag.CHEST_PAIN, Tag.HAVE_HAD_CANCER),
    percentageDone(),
  );
  addRedFlagScreen();
  addCancerQuestion(percentageDone());
  addPainQuestion(
    Tag.SPECIFIC_JOINT_PAIN,
    t => t('TRANSLATION.HEALTH_ALLJOINTS_PAINSCORE', { painJoint: painfulSide() }),
    () => Tag.RADIATING_PAIN,
    percentageDone(),
  );
  addPainQuestion(
    Tag.RADIATING_PAIN,
    t => t('TRANSLATION.FOLLOWUP_HEALTH_PAGE.RADIATING_PAIN_SHOULDER'),
    () => Tag.PAIN_TYPE,
    percentageDone(),
  );
  register(
    new MultipleAnswerHealthQuestionData(
      Tag.PAIN_TYPE,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PAIN_TYPE_TITLE'),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SUBTITLE_SEVERAL_OPTIONS'),
      [
        { id: 'sharp', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.SHARP' },
        { id: 'burning_or_stabbing', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.BURNING' },
        { id: 'aching', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.ACHING' },
        { id: 'throbbing', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.THROBBING' },
      ],
      () => finishJoint(args, position),
      percentageDone(),
    ),
  );
  return Tag.MOST_PAINFUL_JOINT;
}
