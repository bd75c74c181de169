import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';

/** Today's health in five questions: the same for every joint, in both reports. */
export const eq5dSection: readonly Row[] = [
  {
    group: 'eq5d',
    name: 'mobility',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.MOBILITY.TITLE',
    input: 'radio',
    options: healthFormOptions.mobilityOptions,
    introduction: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.DESCRIPTION',
  },
  {
    group: 'eq5d',
    name: 'self_care',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.SELF_CARE.TITLE',
    input: 'radio',
    options: healthFormOptions.selfCareOptions,
    continuesCard: true,
  },
  {
    group: 'eq5d',
    name: 'usual_activities',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.USUAL_ACTIVITIES.TITLE',
    input: 'radio',
    options: healthFormOptions.usualActivitesOptions,
    continuesCard: true,
  },
  {
    group: 'eq5d',
    name: 'pain_discomfort',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.PAIN_DISCOMFORT.TITLE',
    input: 'radio',
    options: healthFormOptions.painDiscomfortOptions,
    continuesCard: true,
  },
  {
    group: 'eq5d',
    name: 'anxiety_depression',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.EQ5D.ANXIETY_DEPRESSION.TITLE',
    input: 'radio',
    options: healthFormOptions.anxietyDepressionOptions,
    continuesCard: true,
    notice: true,
  },
];
