import type { ComponentType } from 'react';

import type { Market } from '@/core/config/markets';
import type { PainLocation } from '@/core/treatment/painLocationJoint';
import type { TranslationKey } from '@/localisation/textKeys';

import type { FormSelections, QuestionForm } from '../kit/questionForm';
import type { Row } from '../kit/row';
import { eq5dSection } from '../sections/eq5d';
import { exerciseSection } from '../sections/exercise';
import { medicalFormId, medicalHistorySection } from '../sections/medicalHistory';
import type { AskedAbout, Report } from '../sections/report';

export interface ReportStep {
  heading: TranslationKey;
  /** Its questions; or the scale of today's health, and what explains it beforehand. */
  content: 'scale' | 'aboutScale' | ((asked: AskedAbout & { market: Market }) => readonly Row[]);
  /** Offers Next at once to patients who come back to it. */
  offersNextAgain?: boolean;
  /** Names the element that holds its questions. */
  testID?: (joint: PainLocation) => string | undefined;
}

/** Everything in which the two long reports differ. */
export interface LongReport {
  name: Report;
  type: 'w1_health_report' | 'followup_health_report';
  steps: readonly ReportStep[];
  /** What is sent, made from the answers as the form holds them. */
  cleanReport: (selections: FormSelections, joint: PainLocation) => FormSelections;
  /** Stands between the last question and Save. */
  Offer?: ComponentType<{ form: QuestionForm }>;
  onStepShown?: (step: number) => void;
  trackedType: string;
  analyticsScreenName: string;
}

const general = 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.STEPS.GENERAL';

/** Both reports begin alike. */
export const firstSteps: readonly ReportStep[] = [
  {
    heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.STEPS.MEDICAL',
    content: medicalHistorySection,
    offersNextAgain: true,
    testID: medicalFormId,
  },
  { heading: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.STEPS.EXERCISE', content: exerciseSection },
  { heading: general, content: () => eq5dSection },
  { heading: general, content: 'aboutScale' },
  { heading: general, content: 'scale' },
];
