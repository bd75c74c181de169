/** Choices of primary insurance that are no insurers of the server's list. */
export const PrimaryInsuranceStaticIds = {
  NO_HEALTH_PLAN: 'no_health_plan',
  OTHER: 'other',
} as const;
export type PrimaryInsuranceStaticIds = (typeof PrimaryInsuranceStaticIds)[keyof typeof PrimaryInsuranceStaticIds];
