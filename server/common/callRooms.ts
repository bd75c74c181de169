import type { CallRecord } from '../data/records.ts';
import type { World } from './world.ts';

/** Milliseconds without a request after which the patient counts as gone. */
const silence = 10_000;

/** Ends a call whose patient is gone. */
export function settled(call: CallRecord | undefined) {
  if (call?.state === 'ongoing' && call.seenAt !== null && Date.now() - call.seenAt > silence) call.state = 'completed';
  return call;
}

/** The app asks for the state of the room again and again while the patient is in a call. The first request joins the call. */
export function enterRoom(world: World, token: string) {
  const all = [...world.accounts.values()].flatMap(({ calls }) => [...calls.video, ...calls.voice]);
  const call = settled(all.find(one => one.token === token));
  if (!call) return null;
  if (call.state === 'ringing' || call.state === 'created') call.state = 'ongoing';
  call.seenAt = Date.now();
  return call;
}

/** The caller hangs up. */
export function callerLeaves(call: CallRecord) {
  call.caller.present = false;
  if (call.state === 'ongoing') call.state = 'completed';
}
