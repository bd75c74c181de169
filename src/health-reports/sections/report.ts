import { painLocationJoint, type PainLocation } from '@/core/treatment/painLocationJoint';

import type { Row } from '../kit/row';

/** The first report opens the treatment; the others compare with it, every three months. */
export type Report = 'week1' | 'followUp';

/** What decides which questions a step asks. */
export interface AskedAbout {
  report: Report;
  /** The joint that the patient is treated for. */
  joint: PainLocation;
}

const treatedJoints = ['hip', 'knee', 'hand', 'lower_back', 'shoulder', 'neck'];
export const isTreated = ({ location }: PainLocation) => treatedJoints.includes(location);
export const isHipOrKnee = ({ location }: PainLocation) => location === 'hip' || location === 'knee';

/** The joint's name for the texts of a question, which use either of two placeholders. */
export function jointTexts(joint: PainLocation) {
  const name = painLocationJoint(joint);
  return { painJoint: name, painHipKnee: name };
}

/** Drops the rows whose condition was false. */
export const table = (rows: readonly (Row | false)[]): readonly Row[] => rows.filter(row => row !== false);
