import type { CallRecord } from '../data/records.ts';
import type { World } from './world.ts';

/** So long the patient's side may be silent before it counts as gone. */
const silence = 10_000;

/** Ends a call whose patient has stopped looking into the room. */
export function settled(call: CallRecord | undefined) {
  if (call?.state === 'ongoing' && call.seenAt !== null && Date.now() - call.seenAt > silence) call.state = 'completed';
  return call;
}

/** The patient's side looks into the room; the first look joins it. */
export function enterRoom(world: World, token: string) {
  const all = [...world.accounts.values()].flatMap(({ calls }) => [...calls.video, ...calls.voice]);
  const call = settled(all.find(one => one.token === token));
  if (!call) return null;
  if (call.state === 'ringing' || call.state === 'created') call.state = 'ongoing';
  call.seenAt = Date.now();
  return call;
}

/** Either side leaves the room. */
export function callerLeaves(call: CallRecord) {
  call.caller.present = false;
  if (call.state === 'ongoing') call.state = 'completed';
}
