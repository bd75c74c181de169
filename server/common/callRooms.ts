import type { CallRecord } from '../data/records.ts';
import type { World } from './world.ts';

/** So long the patient's side may be silent before it counts as gone. */
const silence = 10_000;

/** Ends a call whose patient has stopped looking into the room. */
export function settled(call: CallRecord | null) {
  if (call?.state === 'ongoing' && call.seenAt !== null && Date.now() - call.seenAt > silence) call.state = 'completed';
  return call;
}

/** The patient's side looks into the room; the first look joins it. */
export function enterRoom(world: World, token: string) {
  for (const { calls } of world.accounts.values()) {
    for (const call of [calls.video, calls.voice]) {
      if (call?.token !== token) continue;
      settled(call);
      if (call.state === 'ringing' || call.state === 'created') call.state = 'ongoing';
      call.seenAt = Date.now();
      return call;
    }
  }
  return null;
}

/** Either side leaves the room. */
export function callerLeaves(call: CallRecord) {
  call.caller.present = false;
  if (call.state === 'ongoing') call.state = 'completed';
}
