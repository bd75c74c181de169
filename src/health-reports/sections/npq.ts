import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';
import { table, type Report } from './report';

const item = { group: 'npq', input: 'radio' } as const;
const next = { ...item, continuesCard: true } as const;

/** Daily life with a painful neck. Only a later report can ask what has changed. */
export const npqQuestions = (report: Report): readonly Row[] =>
  table([
    {
      ...item,
      name: 'intensity',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.INTENSITY',
      options: healthFormOptions.neckPainIntensityOptions,
      introduction: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NECK_PAIN.NPQ_HEADER',
    },
    {
      ...next,
      name: 'sleeping',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.SLEEPING',
      options: healthFormOptions.neckPainSleepingOptions,
    },
    { ...next, name: 'numbness', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.NUMBNESS', options: healthFormOptions.neckNumbnessOptions },
    { ...next, name: 'duration', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.DURATION', options: healthFormOptions.neckDurationOptions },
    { ...next, name: 'carrying', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.CARRYING', options: healthFormOptions.neckCarryingOptions },
    { ...next, name: 'reading', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.READING', options: healthFormOptions.neckReadingOptions },
    { ...next, name: 'working', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.WORKING', options: healthFormOptions.neckWorkingOptions },
    { ...next, name: 'social', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.SOCIAL', options: healthFormOptions.neckSocialOptions },
    { ...next, name: 'driving', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.DRIVING', options: healthFormOptions.neckDrivingOptions },
    report === 'followUp' && {
      ...next,
      name: 'improvement',
      label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NPQ.IMPROVEMENT',
      options: healthFormOptions.neckImprovementOptions,
    },
  ]);
