import { marketOf } from '../data/payers.ts';
import type { User } from '../data/records.ts';

/** The joints with a programme in the patient's market; the rarer ones only where they are asked for. */
export function availableJoints(user: User, withRarer: boolean) {
  const everywhere = marketOf(user) !== 'FR';
  const joints = { hip: true, knee: true, lower_back: true, hand: everywhere, shoulder: everywhere, neck: everywhere };
  return withRarer ? { ...joints, elbow: true, foot: true, wrist: true, lower_leg: true } : joints;
}
