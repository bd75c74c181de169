import type { ComponentProps } from 'react';

import type { Activity } from '@/core/activities/activity';
import type { Insurer } from '@/core/insurance/insurers';
import type { TrialIntro } from '@/payments/routes';

/** Patients may have two health plans; the second one pays what the first leaves. */
export type CoverageType = 'Primary' | 'Secondary';

export interface CoverageEntry {
  healthPlan: Insurer;
  memberId: string;
}

interface SpecialOffer {
  activity?: Activity;
  insurance: Insurer;
  freeTrialDays: number;
}

/** Without an activity the patient has come from the settings. */
export type CoverageStack = {
  /** Receives the health plan that the patient has chosen on "HealthPlanSelection". */
  CoverageIntro: { activity?: Activity; healthPlan?: Insurer; coverageType?: CoverageType } | undefined;
  HealthPlanSelection: { coverageType: CoverageType };
  EditPersonalInformation: undefined;
  Confirmation: undefined;
  CoverageError: { translate: ErrorText };
  ConfirmUniversalCoverage: SpecialOffer;
  UniversalCoverageStarted: SpecialOffer;
  TrialIntro: { activity?: Activity; healthPlan: ComponentProps<typeof TrialIntro>['healthPlan']; analyticsParams?: { label: string } };
  /** `hideOffer`: the patient pays, and there is no free trial. */
  TrialAddCard: { activity?: Activity; hideOffer?: boolean };
};

export type ErrorText = `TRANSLATION.COVERAGE_ACTIVITY.ERROR.${'INCORRECT_PATIENT_DETAILS' | 'INACTIVE_MEMBER' | 'UNABLE_TO_RESPOND'}`;
