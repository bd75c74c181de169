import type { User } from '../../user/user';
import analytics from '../../telemetry/analytics';
import { getAnswer } from '../answers';
import { register } from '../questionRepository';
import {
  MultipleChoiceHealthQuestionData,
  PainSelectionHealthQuestionData,
  RedFlagHealthQuestionData,
  RedFlagScreenData,
  type DeferredText,
  type HealthQuestionOption,
} from '../questions';
import { Tag } from '../tag';

// Questions that several chains ask. Each is registered under its tag.

export const yesNo = (): HealthQuestionOption[] => [
  { id: 'yes', translationKey: 'TRANSLATION.YES' },
  { id: 'no', translationKey: 'TRANSLATION.NO' },
];
const trueFalse = (): HealthQuestionOption[] => [
  { id: 'true', translationKey: 'TRANSLATION.YES' },
  { id: 'false', translationKey: 'TRANSLATION.NO' },
];

export const addYesNoQuestion = (tag: Tag, title: DeferredText, next: () => Tag, percentageDone: number) =>
  register(new MultipleChoiceHealthQuestionData(tag, title, yesNo, next, percentageDone));

/** For answers that the server takes as true or false. */
export const addTrueFalseQuestion = (tag: Tag, title: DeferredText, next: () => Tag, percentageDone: number) =>
  register(new MultipleChoiceHealthQuestionData(tag, title, trueFalse, next, percentageDone));

export const addPainQuestion = (tag: Tag, title: DeferredText, next: () => Tag, percentageDone: number) =>
  register(
    new PainSelectionHealthQuestionData(tag, title, next, 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.PAIN_REQUIRED', percentageDone),
  );

type SidedJoint = 'hip' | 'knee' | 'hand' | 'shoulder' | 'elbow' | 'wrist' | 'lower_leg' | 'foot';

export function addSideQuestion(joint: SidedJoint, next: () => Tag, percentageDone: number) {
  const name = joint.toUpperCase() as Uppercase<SidedJoint>;
  register(
    new MultipleChoiceHealthQuestionData(
      Tag.MOST_PAINFUL_JOINT,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.MOST_PAINFUL_JOINT', { joint }),
      () => [
        { id: `left_${joint}`, translationKey: `TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.LEFT_${name}` },
        { id: `right_${joint}`, translationKey: `TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.RIGHT_${name}` },
      ],
      next,
      percentageDone,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.MOST_PAINFUL_JOINT_BOTH'),
    ),
  );
}

/** The side that hurts most, such as "left_hip", for the titles that name it. */
export const painfulSide = () => String(getAnswer(Tag.MOST_PAINFUL_JOINT) ?? '');

export const reportExamined = ({ id }: User, examined: boolean) =>
  analytics.identify(String(id), { specific_joint_examined: examined ? 'from onboarding' : 'no' });

export function addExaminedQuestion(user: User, title: DeferredText, next: Tag, percentageDone: number) {
  const tag = Tag.SPECIFIC_JOINT_EXAMINED;
  const tellAndContinue = () => {
    reportExamined(user, getAnswer(tag) === 'true');
    return next;
  };
  addTrueFalseQuestion(tag, title, tellAndContinue, percentageDone);
}

export const addFrequencyQuestion = (joint: string, percentageDone: number) =>
  register(
    new MultipleChoiceHealthQuestionData(
      Tag.FREQUENCY_OF_PAIN,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.FREQUENCY_OF_PAIN', { joint }),
      () => painFrequencies,
      () => Tag.WHEN_PAIN_OCCURS,
      percentageDone,
    ),
  );

export const painFrequencies: readonly HealthQuestionOption[] = [
  { id: 'always', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.ALWAYS' },
  { id: 'hourly', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HOURLY' },
  { id: 'daily', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.DAILY' },
  { id: 'weekly', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.WEEKLY' },
  { id: 'monthly', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.MONTHLY' },
];

/** An accident that no doctor has looked at ends the intake. */
export const addAccidentQuestion = (
  tag: Tag.PAIN_CAUSED_BY_ACCIDENT | Tag.ACUTE_PAIN_CAUSED_BY_ACCIDENT,
  next: Tag,
  percentageDone: number,
) =>
  register(
    new RedFlagHealthQuestionData(
      tag,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PAIN_CAUSED_BY_ACCIDENT'),
      () => [
        { id: 'yes_examined', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACCIDENT_EXAMINED' },
        { id: 'yes_not_examined', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ACCIDENT_NOT_EXAMINED' },
        { id: 'no', translationKey: 'TRANSLATION.NO' },
      ],
      () => (getAnswer(tag) === 'yes_not_examined' ? Tag.RED_FLAG : next),
      percentageDone,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.RED_FLAG_QUESTIONS_DESCRIPTION'),
      tag === Tag.ACUTE_PAIN_CAUSED_BY_ACCIDENT,
    ),
  );

/** The way on from a question whose "yes" sends the patient to a doctor first. */
export const unlessYes = (tag: Tag, next: Tag) => () => (getAnswer(tag) === 'yes' ? Tag.RED_FLAG : next);

export const addCancerQuestion = (percentageDone: number) =>
  addYesNoQuestion(
    Tag.HAVE_HAD_CANCER,
    t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.HAVE_HAD_CANCER'),
    () => Tag.SPECIFIC_JOINT_PAIN,
    percentageDone,
  );

export const addRedFlagScreen = () =>
  register(
    new RedFlagScreenData(
      Tag.RED_FLAG,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.RED_FLAG_TITLE'),
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.RED_FLAG'),
      () => Tag.STOP,
      0,
    ),
  );
