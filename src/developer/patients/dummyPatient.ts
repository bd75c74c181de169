import { randomId } from '@/platform/randomId';

import type { DummyJoint } from './dummyAnswers';

export type Coverage = 'trial' | 'full' | 'partial' | 'medicare' | 'provider-group';
export type SelfcareState = 'default' | 'pre-discharged' | 'discharged';
export type StopAt = 'insurance-screen' | 'drop-in-call' | 'pt-screen' | 'full';

/** What a developer wants of a new patient. */
export interface DummyPatient {
  email: string;
  /** Made up for each patient: everybody who has the app can read what stands in its code. */
  password: string;
  firstName: string;
  joint: DummyJoint;
  coverage: Coverage;
  selfcare: SelfcareState;
  stopAt: StopAt;
  hasOstrelPayer: boolean;
  isInCustomTreatment: boolean;
}

const letters = (count: number) => randomId().replaceAll('-', '').slice(0, count);

export const newDummyPatient = (): DummyPatient => ({
  email: `${String(Date.now()).slice(4)}@dummies.korvana.example`,
  password: letters(16),
  firstName: `${letters(5)}_firstName`,
  joint: 'hip',
  coverage: 'trial',
  selfcare: 'default',
  stopAt: 'full',
  hasOstrelPayer: false,
  isInCustomTreatment: false,
});
