import { isUserPayerPrivateSector } from '../../user/rules';
import { getAnswer, hasAnsweredAcute } from '../answers';
import { CommonQuestionsCount } from '../questionCount';
import { register } from '../questionRepository';
import { MultipleChoiceHealthQuestionData, RedFlagHealthQuestionData, type DeferredText } from '../questions';
import { Tag } from '../tag';
import { addCommonQuestions } from './bodyQuestions';
import {
  addAccidentQuestion,
  addPainQuestion,
  addRedFlagScreen,
  addTrueFalseQuestion,
  addYesNoQuestion,
  painFrequencies,
  unlessYes,
  yesNo,
} from './sharedQuestions';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

const acuteQuestionsCount = 12;

/** The limb that pain in the joint spreads into. */
export function legOrArm(joint: string): 'leg' | 'arm' | undefined {
  if (['hip', 'knee', 'lower_back'].includes(joint)) return 'leg';
  if (['neck', 'shoulder'].includes(joint)) return 'arm';
  return undefined;
}

interface DurationArgs extends TreatmentRepositoryArgs {
  /** The position of the question before this one. */
  question: number;
  /** What follows when the pain has lasted for three months or more. */
  nextQuestion: Tag;
  /** The questions about recent pain follow in any case. */
  alreadyAddedAcuteQuestions?: boolean;
}

/** Asks how long the pain has lasted. Recent pain leads to questions of its own, which take the place of the joint's. */
export function addAcuteQuestion({ question, nextQuestion, alreadyAddedAcuteQuestions = false, ...args }: DurationArgs): Tag {
  register(
    new MultipleChoiceHealthQuestionData(
      Tag.ACUTE_DURATION_OF_PAIN,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.DURATION', { painJoint: args.seekHelpFor }),
      () => [
        { id: 'less_than_1_month', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.LESS_MONTH' },
        { id: '1_to_3_months', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.1_3_MONTH' },
        { id: '3_to_6_months', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.3_6_MONTH' },
        { id: 'more_than_6_months', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.MORE_MONTH' },
      ],
      () =>
        alreadyAddedAcuteQuestions || !hasAnsweredAcute()
          ? nextQuestion
          : addAcuteQuestions({ ...args, question: question + 2 }).nextQuestion,
      (question + 1) / args.maxQuestions,
    ),
  );
  return Tag.ACUTE_DURATION_OF_PAIN;
}

type AcuteArgs = Omit<TreatmentRepositoryArgs, 'maxQuestions'> & { question: number };

/** The questions about recent pain, to the end of the intake. They have a count of their own, which goes on from the given position. */
export function addAcuteQuestions({ appConfig, user, seekHelpFor, hasDatePicker, hasDateInput, question }: AcuteArgs) {
  const maxQuestions = question + CommonQuestionsCount + acuteQuestionsCount - (hasDateInput || hasDatePicker ? 0 : 1);
  let position = question;
  const percentageDone = () => ++position / maxQuestions;
  const limb = legOrArm(seekHelpFor);
  const legArm = limb ?? '';
  const isAsked = !isUserPayerPrivateSector(user);

  if (isAsked) {
    addTrueFalseQuestion(
      Tag.ACUTE_SPECIFIC_JOINT_EXAMINED,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.SPECIFIC_JOINT_EXAMINED', { painJoint: seekHelpFor }),
      () => Tag.ACUTE_FREQUENCY_OF_PAIN,
      percentageDone(),
    );
  }
  register(
    new MultipleChoiceHealthQuestionData(
      Tag.ACUTE_FREQUENCY_OF_PAIN,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.FREQUENCY_OF_PAIN'),
      () => [...painFrequencies, { id: 'never', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.NONE_PAIN' }],
      () => (getAnswer(Tag.ACUTE_FREQUENCY_OF_PAIN) === 'never' ? Tag.ACUTE_NIGHT_PAIN : Tag.ACUTE_SPECIFIC_JOINT_PAIN),
      percentageDone(),
      undefined,
      t => t('TRANSLATION.EMERGENCY_CALL'),
    ),
  );
  addPainQuestion(
    Tag.ACUTE_SPECIFIC_JOINT_PAIN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.SPECIFIC_JOINT_PAIN'),
    () => (limb ? Tag.ACUTE_RADIATING_PAIN : Tag.ACUTE_NIGHT_PAIN),
    percentageDone(),
  );
  addTrueFalseQuestion(
    Tag.ACUTE_RADIATING_PAIN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.RADIATING_PAIN', { legArm }),
    () => (getAnswer(Tag.ACUTE_RADIATING_PAIN) === 'true' ? Tag.ACUTE_RADIATING_PAIN_SCALE : Tag.ACUTE_NIGHT_PAIN),
    percentageDone(),
  );
  addPainQuestion(
    Tag.ACUTE_RADIATING_PAIN_SCALE,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.RADIATING_PAIN_SCALE', { legArm }),
    () => Tag.ACUTE_NIGHT_PAIN,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.ACUTE_NIGHT_PAIN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.NIGHT_PAIN'),
    () => Tag.ACUTE_PAIN_CAUSED_BY_ACCIDENT,
    percentageDone(),
  );
  addAccidentQuestion(Tag.ACUTE_PAIN_CAUSED_BY_ACCIDENT, Tag.ACUTE_CHEST_PAIN, percentageDone());
  addDoctorQuestion(
    Tag.ACUTE_CHEST_PAIN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.CHEST_PAIN'),
    Tag.ACUTE_REDUCED_SENSATION,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.ACUTE_REDUCED_SENSATION,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.REDUCED_SENSATION'),
    () => (['hip', 'lower_back'].includes(seekHelpFor) ? Tag.ACUTE_REDUCED_SENSATION_ABDOMEN : Tag.ACUTE_HAVE_HAD_CANCER),
    percentageDone(),
  );
  addDoctorQuestion(
    Tag.ACUTE_REDUCED_SENSATION_ABDOMEN,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.REDUCED_SENSATION_ABDOMEN', { painJoint: seekHelpFor }),
    Tag.ACUTE_HAVE_HAD_CANCER,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.ACUTE_HAVE_HAD_CANCER,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.HAVE_HAD_CANCER'),
    () => Tag.ACUTE_WEIGHT_LOSS,
    percentageDone(),
  );
  addYesNoQuestion(
    Tag.ACUTE_WEIGHT_LOSS,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACUTE.WEIGHT_LOSS'),
    () => addCommonQuestions(appConfig, position, maxQuestions, hasDatePicker, hasDateInput),
    percentageDone(),
  );
  addRedFlagScreen();
  return { nextQuestion: isAsked ? Tag.ACUTE_SPECIFIC_JOINT_EXAMINED : Tag.ACUTE_FREQUENCY_OF_PAIN, maxQuestions };
}

/** A "yes" sends the patient to a doctor first. */
const addDoctorQuestion = (tag: Tag, title: DeferredText, next: Tag, percentageDone: number) =>
  register(new RedFlagHealthQuestionData(tag, title, yesNo, unlessYes(tag, next), percentageDone, undefined, true));
