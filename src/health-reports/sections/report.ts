import type { PainLocation } from '@/core/treatment/painLocationJoint';

/** The first report opens the treatment; the others compare with it, every three months. */
export type Report = 'week1' | 'followUp';

/** What decides which questions a step asks. */
export interface AskedAbout {
  report: Report;
  /** The joint that the patient is treated for. */
  joint: PainLocation;
}
