import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';

const { locationPainDurationOptions, walkFlatOptions, risingSittingOptions, locationAwareOptions, modifiedLifestyleOptions } =
  healthFormOptions;

/** Pain, function and quality of life with a bad hip or knee: the two instruments differ in a few items. */
export function hoosOrKoosQuestions(location: 'hip' | 'knee'): readonly Row[] {
  const isHip = location === 'hip';
  const texts = isHip ? 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.HOOS_NEW' : 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.KOOS_NEW';
  const item = { group: isHip ? 'hoos' : 'koos', input: 'radio' } as const;
  const pain = { ...item, options: walkFlatOptions };
  const difficulty = { ...item, options: risingSittingOptions };

  return [
    { ...item, name: `${location}_pain_duration`, label: `${texts}.QUESTION_ONE`, options: locationPainDurationOptions },

    { ...pain, name: 'walk_flat_surface', label: `${texts}.QUESTION_TWO`, title: `${texts}.TITLE_ONE`, markup: `${texts}.SUB_TITLE_ONE` },
    { ...pain, name: 'going_stairs', label: `${texts}.QUESTION_THREE`, continuesCard: true },
    { ...pain, name: 'sitting_lying', label: `${texts}.QUESTION_FOUR`, continuesCard: true },

    {
      ...difficulty,
      name: 'rising_sitting',
      label: `${texts}.QUESTION_FIVE`,
      title: `${texts}.TITLE_TWO`,
      markup: `${texts}.SUB_TITLE_TWO`,
    },
    { ...difficulty, name: 'standing', label: `${texts}.QUESTION_SIX`, continuesCard: true },
    { ...difficulty, name: 'in_out_car', label: `${texts}.QUESTION_SEVEN`, continuesCard: true },
    { ...difficulty, name: isHip ? 'walk_uneven_surface' : 'twisting_injured_knee', label: `${texts}.QUESTION_EIGHT`, continuesCard: true },

    { ...item, name: `${location}_aware`, label: `${texts}.QUESTION_NINE`, options: locationAwareOptions, title: `${texts}.TITLE_THREE` },
    { ...item, name: 'modified_lifestyle', label: `${texts}.QUESTION_TEN`, options: modifiedLifestyleOptions, continuesCard: true },
    {
      ...item,
      name: `${location}_confidence`,
      label: `${texts}.QUESTION_ELEVEN`,
      options: isHip ? healthFormOptions.hipConfidenceOptions : healthFormOptions.kneeConfidenceOptions,
      continuesCard: true,
    },
    {
      ...item,
      name: `${location}_difficulty`,
      label: `${texts}.QUESTION_TWELVE`,
      options: healthFormOptions.difficultyOptions,
      continuesCard: true,
    },
  ];
}
