import type { Options } from './row';
import type { TranslationKey } from '@/localisation/textKeys';

const texts = 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.';
type EndOf<Family extends string, Key = TranslationKey> = Key extends `${typeof texts}${Family}.${infer End}` ? End : never;

/** Choices whose value is their position, as text. */
const list = <Family extends string>(family: Family, ...ends: EndOf<Family>[]): Options =>
  ends.map((end, index) => ({ label: `${texts}${family}.${end}` as TranslationKey, value: String(index) }));

const fromOne = ['CHOICE_1', 'CHOICE_2', 'CHOICE_3', 'CHOICE_4', 'CHOICE_5'] as const;
const fromZero = ['SELECTION_0', 'SELECTION_1', 'SELECTION_2', 'SELECTION_3', 'SELECTION_4'] as const;
const alternatives = ['ALTERNATIVE_ONE', 'ALTERNATIVE_TWO', 'ALTERNATIVE_THREE', 'ALTERNATIVE_FOUR', 'ALTERNATIVE_FIVE'] as const;

/**
 * The choices of the reports by the names that they have towards the server. Lists that read alike are worded differently in some
 * languages, and one answer key may have another list in each report: "3" on an operation is "don't know" in the first week and
 * "performed" later.
 */
export const healthFormOptions = {
  yesNoOptions: [
    { label: 'TRANSLATION.YES', value: 'true' },
    { label: 'TRANSLATION.NO', value: 'false' },
  ],
  leftRightBothOptions: [
    { label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.LOCATION.LEFT', value: 'left' },
    { label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.LOCATION.RIGHT', value: 'right' },
    { label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HAND.LOCATION.BOTH', value: 'both' },
  ],
  yesNoDontKnowOptions: [
    { label: 'TRANSLATION.YES', value: 'yes' },
    { label: 'TRANSLATION.NO', value: 'no' },
    { label: 'TRANSLATION.DONT_KNOW', value: 'dont_know' },
  ],
  educationalLevelOptionsV2: list('EDUCATIONAL_LEVEL.V2', ...fromOne, 'CHOICE_6', 'CHOICE_7', 'CHOICE_8'),
  unwantedSideEffectTypes: list('UNWANTED_SIDEEFFECTS_TYPE', 'CHOICE_1', 'CHOICE_2', 'CHOICE_3'),
  mobilityOptions: list('EQ5D.MOBILITY', ...fromOne),
  selfCareOptions: list('EQ5D.SELF_CARE', ...fromOne),
  usualActivitesOptions: list('EQ5D.USUAL_ACTIVITIES', ...fromOne),
  painDiscomfortOptions: list('EQ5D.PAIN_DISCOMFORT', ...fromOne),
  anxietyDepressionOptions: list('EQ5D.ANXIETY_DEPRESSION', ...fromOne),
  trainingOptions: list('LIFESTYLE.TRAINING', ...fromZero, 'SELECTION_5'),
  physicalTrainingOptions: list('LIFESTYLE.PHYSICAL_ACTIVITY', ...fromZero, 'SELECTION_5', 'SELECTION_6'),
  locationPainDurationOptions: list('KOOS_HOOS_ALTERNATIVES', 'NEVER', 'EVERY_MONTH', 'EVERY_WEEK', 'EVERY_DAY', 'ALWAYS'),
  walkFlatOptions: list('KOOS_HOOS_ALTERNATIVES', 'NONE', 'MILD', 'MODERATE', 'SEVERE', 'EXTREME'),
  risingSittingOptions: list('KOOS_HOOS_ALTERNATIVES', 'NONE', 'MILD', 'MODERATE', 'BIG', 'VERY_BIG'),
  locationAwareOptions: list('KOOS_HOOS_ALTERNATIVES', 'NEVER', 'EVERY_MONTH', 'EVERY_WEEK', 'EVERY_DAY', 'CONSTANTLY'),
  modifiedLifestyleOptions: list('KOOS_HOOS_ALTERNATIVES', 'NOT_AT_ALL', 'SOME', 'MODERATELY', 'SEVERELY', 'TOTALLY'),
  difficultyOptions: list('KOOS_HOOS_ALTERNATIVES', 'NO', 'SMALL', 'MODERATELY_TWO', 'BIGGER', 'A_LOT'),
  kneeConfidenceOptions: list('KOOS_NEW.QUESTION_ELEVEN_ALTERNATIVES', ...alternatives),
  hipConfidenceOptions: list('HOOS_NEW.QUESTION_ELEVEN_ALTERNATIVES', ...alternatives),
  workSituationOptions: list('WORK_SITUATION', ...fromOne, 'CHOICE_6'),
  jointReplacementConsideringW1: list('REPLACEMENT_CONSIDERING', 'CHOICE_1', 'CHOICE_2', 'CHOICE_3', 'CHOICE_5'),
  jointReplacementConsideringFollowUp: list('REPLACEMENT_CONSIDERING', ...fromOne),
  wantsOperationW1: list('OPERATION_WANT', 'CHOICE_1', 'CHOICE_2', 'CHOICE_3', 'CHOICE_5'),
  wantsOperationFollowUp: list('OPERATION_WANT', ...fromOne),
  symptomDurationOptionsV2: list('SYMPTOM_DURATION_V2.SELECTION', 'ONE', 'TWO', 'THREE', 'FOUR'),
  medicationFrequencyOptions: list('USED_MEDICATION_FREQUENCY', 'SELECTION_ONE', 'SELECTION_TWO', 'SELECTION_THREE'),
  injectionTypeOptions: list('PAIN_INJECTION_TYPE', 'SELECTION_ONE', 'SELECTION_TWO', 'SELECTION_THREE', 'OTHER'),
  medicinChangedNewOptions: list(
    'INVASIVE_MEDICINES_SELECTION',
    'ACETAMINOPHEN_PARACETAMOL',
    'NON_STEROID_ANTI_INFLAMMATORY',
    'OPIOIDS',
    'IMS_OTHER',
    'SUPPLEMENTS',
  ),
  fihoaOptions: list('FIHOA_ALTERNATIVES', 'NO_DIFFICULTY', 'SLIGHT_DIFFICULTY', 'IMPORTANT_DIFFICULTY', 'IMPOSSIBLE'),
  rmdqOptions: Array.from({ length: 25 }, (_, index) => ({
    label: `${texts}RMDQ.SELECTION_${index}` as TranslationKey,
    value: String(index),
  })),
  neckPainIntensityOptions: list('NECK_PAIN.INTENSITY', ...fromZero),
  neckPainSleepingOptions: list('NECK_PAIN.SLEEPING', ...fromZero),
  neckNumbnessOptions: list('NECK_PAIN.PINS_NEEDLES', ...fromZero),
  neckDurationOptions: list('NECK_PAIN.DURATION', ...fromZero),
  neckCarryingOptions: list('NECK_PAIN.CARRY', ...fromZero),
  neckReadingOptions: list('NECK_PAIN.READING', ...fromZero),
  neckWorkingOptions: list('NECK_PAIN.WORK', ...fromZero),
  neckSocialOptions: list('NECK_PAIN.SOCIAL', ...fromZero),
  neckDrivingOptions: list('NECK_PAIN.DRIVING', ...fromZero, 'SELECTION_5'),
  neckImprovementOptions: list('NECK_PAIN.IMPROVEMENT', ...fromZero),
} satisfies Record<string, Options>;
