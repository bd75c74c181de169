import type { Row } from '../kit/row';

export const recommendation = { name: 'recommend_others' } as const;

/** How the patient likes the physiotherapist and the service. */
export const satisfactionSection: readonly Row[] = [
  { name: 'therapist_appreciation', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SATISFACTION.RATE_THERAPIST', input: 'stars' },
  {
    ...recommendation,
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SATISFACTION.NPS',
    input: 'scale',
    min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SATISFACTION.LEAST_LIKELY',
    max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SATISFACTION.MOST_LIKELY',
    redTextLeft: true,
  },
];
