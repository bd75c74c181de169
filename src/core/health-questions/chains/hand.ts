import { translate } from '@/localisation/translate';

import { FingerInnerJoints, Fingers } from '../../treatment/fingers';
import { isUserPayerPrivateSector } from '../../user/rules';
import { canAddAcuteQuestions } from '../questionCount';
import { register } from '../questionRepository';
import { LinkedOptionsHealthQuestionData, type LinkedHealthQuestionOption } from '../questions';
import { Tag } from '../tag';
import { addAcuteQuestion } from './acuteQuestions';
import { finishJoint } from './bodyQuestions';
import {
  addExaminedQuestion,
  addPainQuestion,
  addSideQuestion,
  addTrueFalseQuestion,
  addYesNoQuestion,
  painfulSide,
} from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

const thumbJoints: LinkedHealthQuestionOption['linkedOptions'] = [
  { value: FingerInnerJoints.THUMB_END_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.IP' },
  { value: FingerInnerJoints.KNUCKLE_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.THUMB_MCP' },
  { value: FingerInnerJoints.THUMB_BASE, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.CMC' },
];
const fingerJoints: LinkedHealthQuestionOption['linkedOptions'] = [
  { value: FingerInnerJoints.END_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.DIP' },
  { value: FingerInnerJoints.MIDDLE_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.PIP' },
  { value: FingerInnerJoints.KNUCKLE_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.MCP' },
];
const finger = (name: Exclude<keyof typeof Fingers, 'THUMB'>): LinkedHealthQuestionOption => ({
  id: Fingers[name],
  translationKey: `TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.${name}`,
  linkedOptions: fingerJoints,
});
const fingers: LinkedHealthQuestionOption[] = [
  { id: Fingers.THUMB, translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.THUMB', linkedOptions: thumbJoints },
  finger('INDEX_FINGER'),
  finger('MIDDLE_FINGER'),
  finger('RING_FINGER'),
  finger('LITTLE_FINGER'),
];

export function addHandSpecificQuestions(args: TreatmentRepositoryArgs): Tag {
  const { appConfig, user, maxQuestions, isTreatmentSwitching, isCustomTreatmentEnabled } = args;
  const withAcute = canAddAcuteQuestions(isTreatmentSwitching, isCustomTreatmentEnabled);
  const withExamined = appConfig.market === 'SE' && !isUserPayerPrivateSector(user);
  let position = 1;
  const percentageDone = () => ++position / maxQuestions;

  register(
    new LinkedOptionsHealthQuestionData(
      Tag.HAND_SPECIFIC_FINGER_JOINT,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_HAND_JOINT_TITLE'),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SUBTITLE_SEVERAL_OPTIONS'),
      [
        translate('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.LEFT_HAND'),
        translate('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.RIGHT_HAND'),
      ],
      fingers,
      () => Tag.MOST_PAINFUL_JOINT,
      percentageDone(),
    ),
  );
  addSideQuestion('hand', () => (withAcute ? Tag.ACUTE_DURATION_OF_PAIN : Tag.SPECIFIC_JOINT_OA_DIAGNOSED), percentageDone());
  if (withAcute) {
    addAcuteQuestion({ ...args, question: position, nextQuestion: Tag.SPECIFIC_JOINT_OA_DIAGNOSED });
    position += 1;
  }

  addTrueFalseQuestion(
    Tag.SPECIFIC_JOINT_OA_DIAGNOSED,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_OA_DIAGNOSED', { painJoint: painfulSide() }),
    () => (withExamined ? Tag.SPECIFIC_JOINT_EXAMINED : Tag.HAND_KNUCKLE_SWOLLEN),
    percentageDone(),
  );
  if (withExamined) {
    addExaminedQuestion(
      user,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SPECIFIC_JOINT_EXAMINED_IN', { painJoint: painfulSide() }),
      Tag.HAND_KNUCKLE_SWOLLEN,
      percentageDone(),
    );
  }
  addYesNoQuestion(
    Tag.HAND_KNUCKLE_SWOLLEN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SWOLLEN_KNUCKLE_JOINTS'),
    () => Tag.HAND_WRISTS_PAIN,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.HAND_WRISTS_PAIN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PAIN_IN_WRISTS'),
    () => Tag.HAND_WRISTS_SWOLLEN,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.HAND_WRISTS_SWOLLEN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.SWOLLEN_WRISTS'),
    () => Tag.SPECIFIC_JOINT_PAIN,
    percentageDone(),
  );
  addPainQuestion(
    Tag.SPECIFIC_JOINT_PAIN,
    t => t('TRANSLATION.HEALTH_ALLJOINTS_PAINSCORE', { painJoint: painfulSide() }),
    () => finishJoint(args, position),
    percentageDone(),
  );
  return Tag.HAND_SPECIFIC_FINGER_JOINT;
}
