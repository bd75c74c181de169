import type { AppConfig } from '../../config/appConfig';
import { getAppHeightUnit, getAppWeightUnit } from '../../config/marketRules';
import { register } from '../questionRepository';
import {
  DateInputHealthQuestionData,
  DatePickerHealthQuestionData,
  FeetInchesInputHealthQuestionData,
  MultipleChoiceHealthQuestionData,
  NumberInputHealthQuestionData,
  type DeferredText,
} from '../questions';
import { Tag } from '../tag';
import type { TreatmentRepositoryArgs } from './treatmentRepositoryArgs';

const heightTitle: DeferredText = t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.HEIGHT');

type DateQuestion = typeof DateInputHealthQuestionData | typeof DatePickerHealthQuestionData;

const addDateQuestion = (Question: DateQuestion, next: Tag, percentageDone: number) =>
  register(
    new Question(
      Tag.DATE,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.DATE'),
      () => next,
      'year',
      'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.DATE_REQUIRED',
      'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.DATE_INVALID',
      percentageDone,
    ),
  );

/** What every new patient is asked at the end. Gives the first question; the position is that of the question before it. */
export function addCommonQuestions(
  appConfig: AppConfig,
  position: number,
  maxQuestions: number,
  hasDatePicker: boolean,
  hasDateInput: boolean,
): Tag {
  let asked = position;
  const percentageDone = () => ++asked / maxQuestions;

  register(
    new MultipleChoiceHealthQuestionData(
      Tag.GENDER,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.GENDER'),
      () => [
        { id: 'male', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.MALE' },
        { id: 'female', translationKey: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.FEMALE' },
      ],
      () => (hasDateInput ? Tag.DATE : Tag.HEIGHT),
      percentageDone(),
    ),
  );

  if (hasDateInput) addDateQuestion(DateInputHealthQuestionData, Tag.HEIGHT, percentageDone());

  register(
    getAppHeightUnit(appConfig) === 'cm'
      ? new NumberInputHealthQuestionData(
          Tag.HEIGHT,
          heightTitle,
          () => Tag.WEIGHT,
          'cm',
          () => ({ min: 100, max: 250 }),
          'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.HEIGHT_REQUIRED',
          'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.HEIGHT_RANGE',
          percentageDone(),
        )
      : new FeetInchesInputHealthQuestionData(
          Tag.HEIGHT,
          heightTitle,
          () => Tag.WEIGHT,
          ['ft', 'in'],
          () => [
            { min: 3, max: 8 },
            { min: 0, max: 11 },
          ],
          'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.HEIGHT_REQUIRED',
          ['TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.FEET_RANGE', 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.INCHES_RANGE'],
          percentageDone(),
        ),
  );

  const isMetric = getAppWeightUnit(appConfig) === 'kg';
  register(
    new NumberInputHealthQuestionData(
      Tag.WEIGHT,
      t => t('TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.WEIGHT'),
      () => (hasDatePicker ? Tag.DATE : Tag.STOP),
      isMetric ? 'kg' : 'lb',
      () => (isMetric ? { min: 30, max: 300 } : { min: 67, max: 660 }),
      'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.WEIGHT_REQUIRED',
      isMetric
        ? 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.WEIGHT_RANGE'
        : 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.WEIGHT_RANGE_LB',
      percentageDone(),
    ),
  );

  if (hasDatePicker) addDateQuestion(DatePickerHealthQuestionData, Tag.STOP, percentageDone());
  return Tag.GENDER;
}

/** What follows a joint's last question, at the given position. Patients in treatment have told the rest before. */
export const finishJoint = (
  { appConfig, maxQuestions, hasDatePicker, hasDateInput, isTreatmentSwitching }: TreatmentRepositoryArgs,
  position: number,
): Tag => (isTreatmentSwitching ? Tag.STOP : addCommonQuestions(appConfig, position, maxQuestions, hasDatePicker, hasDateInput));
