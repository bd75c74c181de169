import { type HealthJournal, type Joint, joints } from './records.ts';

export function journal(
  location: Joint,
  side: 'left' | 'right' | undefined,
  body: Pick<HealthJournal, 'gender' | 'height' | 'weight'>,
): HealthJournal {
  return {
    most_painful_location_id: joints.indexOf(location) + 1,
    most_painful_location: { location, lateral_location: side ?? 'undefined' },
    ...body,
  };
}

/** Reads "left_hip" and "lower_back". */
export function parseJoint(text: string): { location: Joint; side?: 'left' | 'right' } | null {
  const [, side, name] = /^(?:(left|right)_)?(\w+)$/.exec(text) ?? [];
  const location = joints.find(joint => joint === name);
  const needsSide = location !== 'lower_back' && location !== 'neck';
  if (!location || needsSide !== Boolean(side)) return null;
  return side === 'left' || side === 'right' ? { location, side } : { location };
}
